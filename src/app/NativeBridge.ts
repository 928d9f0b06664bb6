import { Language, Singleton } from "../core";
import { Alert } from "../ui";

/** Asks the phone for what only it can do. */
@Singleton
export class NativeBridge {
	static get Instance(): NativeBridge {
		return Singleton.get(NativeBridge);
	}

	/** Answers whether the player has paid. No channel has a payment service yet, so this only asks whether they would. */
	requestBuy(name: string, price: number): Promise<boolean> {
		const { Instance: texts } = Language;
		const question = texts
			.getLangByID("shop_purchase")
			.replace("%{item}", () => texts.getLangByID(name))
			.replace("%{price}", () => price.toFixed(2));
		return new Promise((resolve) => {
			const alert = Alert.open(question);
			alert.confirm(() => resolve(true));
			alert.cancel(() => resolve(false));
		});
	}
}
