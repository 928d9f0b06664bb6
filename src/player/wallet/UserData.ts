import {
	type Amount,
	ASSET_TYPE,
	assetItemChange,
	GameConst,
	ITEM_TYPE,
	LocalStorage,
	NumberPlus,
	Singleton,
} from "../../core";
import { globalEvents, services, storage } from "../../engine";
import { AssetCfg } from "../../tables";
import { type FlightOptions, neighbours } from "../neighbours";
import { PendingCredits } from "./PendingCredits";
import type { AssetGetType, AssetUseType } from "./reasons";

const SAVE_KEY = "user-currency";
const DAMAGE_RECORD_KEY = "user-dwarvenKing-damage-record";
const WAITING_UNLOCKS_KEY = "user-next-unlock-data";
/** A raw item, outside the save: it belongs to the device, not to the player. */
const LOW_BATTERY_ITEM = "low-battery";

/** Where a grant comes from, and how it shows. */
export interface GrantOptions extends FlightOptions {
	/** Tells of the change at once as well, and not only when a flight lands. */
	notify?: boolean;
	/** Called when all is credited. */
	callback?: () => void;
	/** The reason, for reports. */
	type?: AssetGetType;
}

export interface SpendOptions {
	type?: AssetUseType | AssetGetType;
}

/**
 * The player's wallet, and the one way in which anything is granted or spent. Amounts are whole numbers as texts. Every
 * change is told as "asset-item-change" with the item's id.
 */
@Singleton
export class UserData {
	/** Whether this is the player's first run of the game. */
	static isNewPlayer = false;

	/** While no frames run, every change is saved at once: an ad may pay out behind a page that never comes back. */
	isAway = false;

	private items: Record<number, string> = {};
	private isChanged = false;
	private readonly pending = new PendingCredits();
	private isLowBattery: boolean | undefined;

	static get Instance(): UserData {
		return Singleton.get(UserData);
	}

	get coins(): string {
		return this.getItem(ASSET_TYPE.Coin);
	}

	get diams(): string {
		return this.getItem(ASSET_TYPE.Diamond);
	}

	load(): void {
		this.items = LocalStorage.getItem(SAVE_KEY, {});
		this.isChanged = false;
		this.isAway = false;
		this.pending.clear();
		this.isLowBattery = undefined;
	}

	/** Coins on their way are saved as if they were here, so that no closed page loses any. */
	save(): void {
		if (!this.isChanged) return;
		this.isChanged = false;
		const coins = this.pending.coins.reduce<string>(wholeSum, this.coins);
		LocalStorage.setItem(SAVE_KEY, { ...this.items, [ASSET_TYPE.Coin]: coins });
	}

	/** Marks the wallet as changed, after `setMemItem`. */
	saveItems(): void {
		this.isChanged = true;
		if (this.isAway) this.save();
	}

	getItem(id: number): string {
		return this.items[id] ?? "0";
	}

	/** Sets a balance and tells nobody. */
	setItem(id: number, amount: Amount): void {
		this.setMemItem(id, amount);
		this.saveItems();
	}

	/** The same without marking the wallet as changed. */
	setMemItem(id: number, amount: Amount): void {
		this.items[id] = NumberPlus.toFixed(amount, 0);
	}

	/** Grants any item. With a `sourcePos` it flies to its counter, and coins count only when they land there. */
	addItem(id: number, amount: Amount, options?: GrantOptions): void {
		if (!isPositive(amount)) return;
		if (id === ASSET_TYPE.Coin) {
			this.addCoin(amount, options);
			return;
		}
		this.addMemItem(id, amount, options);
		if (options?.sourcePos) {
			this.flyAddItem(id, amount, options);
			if (options.notify) announce(id);
		} else {
			options?.callback?.();
			announce(id);
		}
	}

	/** Grants without a word: the caller shows it, now or later. */
	addMemItem(id: number, amount: Amount, options?: GrantOptions): void {
		if (!isPositive(amount)) return;
		switch (AssetCfg.Instance.get(id)?.type) {
			case ITEM_TYPE.Asset:
				this.setItem(id, NumberPlus.add(this.getItem(id), amount));
				break;
			case ITEM_TYPE.Gear:
				neighbours.gear.addGear(id, Number(amount));
				break;
			case ITEM_TYPE.Skill:
				neighbours.skills.addSkill(id, Number(amount));
				break;
			case ITEM_TYPE.Partner:
				neighbours.partners.addPartner(id, Number(amount));
				break;
			case ITEM_TYPE.Hero:
				neighbours.heroes.unlock(id);
				break;
			default:
				services.log.error(`The item ${id} cannot be granted`);
				return;
		}
		reportGrant(id, amount, options);
	}

	addCoin(amount: Amount, options: GrantOptions = {}): void {
		if (!NumberPlus.compare(amount, 0)) return;
		const credit = () => {
			this.setMemItem(ASSET_TYPE.Coin, NumberPlus.add(this.coins, amount));
			if (!options.sourcePos) this.saveItems(); // what flew here was saved when it started
			reportGrant(ASSET_TYPE.Coin, amount, options);
			options.callback?.();
			announce(ASSET_TYPE.Coin);
		};
		if (options.sourcePos) {
			this.pending.add(amount, credit);
			this.saveItems();
			showFlight(ASSET_TYPE.Coin, amount, options);
			if (options.notify) announce(ASSET_TYPE.Coin);
		} else {
			credit();
		}
	}

	addDiams(amount: Amount, options?: GrantOptions): void {
		this.addItem(ASSET_TYPE.Diamond, amount, options);
	}

	/** Shows the flight of something that was granted before. */
	flyAddItem(id: number, amount: Amount, options: GrantOptions): void {
		this.pending.add(0, () => {
			announce(id);
			options.callback?.();
		});
		showFlight(id, amount, { ...options, isHeld: true });
	}

	/** Spends, and answers whether there was enough. */
	subItem(id: number, amount: Amount, options?: SpendOptions): boolean {
		const balance = this.getItem(id);
		if (!NumberPlus.compare(amount, 0) || !NumberPlus.compare(balance, amount)) return false;
		this.setItem(id, NumberPlus.sub(balance, amount));
		announce(id);
		if (id === ASSET_TYPE.Diamond) {
			neighbours.reports.reportGemUse({ GemNum: Number(amount), GemUse_Type: options?.type });
		}
		reportBalance(id);
		return true;
	}

	decCoins(amount: Amount, options?: SpendOptions): boolean {
		return this.subItem(ASSET_TYPE.Coin, amount, options);
	}

	decDiams(amount: Amount, options?: SpendOptions): boolean {
		return this.subItem(ASSET_TYPE.Diamond, amount, options);
	}

	/** Completes the grants that are due. */
	update(dt: number): void {
		this.pending.update(dt);
	}

	/** Credits at once what is still on its way, and saves: the page may never come back. */
	settle(): void {
		try {
			this.pending.completeAll();
		} finally {
			this.save();
		}
	}

	/** The low-battery mode: on by default where the device is weak. */
	get modeLow(): boolean {
		if (this.isLowBattery === undefined) {
			const stored = storage.getItem(LOW_BATTERY_ITEM);
			const { device } = neighbours;
			this.isLowBattery = stored === null ? device.getIsIos() || device.checkIsLowPhone() : stored === "true";
		}
		return this.isLowBattery;
	}

	set modeLow(isOn: boolean) {
		if (isOn === this.modeLow) return;
		this.isLowBattery = isOn;
		try {
			storage.setItem(LOW_BATTERY_ITEM, String(isOn));
		} catch (error) {
			services.log.warn("The low-battery mode holds only until the page closes:", error);
		}
	}

	/** The player's name; also the id of a text. */
	getName(): string {
		return GameConst.PLAYER_NAME;
	}

	/** The highest damage done to the dwarven king, in the short form. */
	getDwarvenKingDamageRecord(): string | number {
		return LocalStorage.getItem<string | number>(DAMAGE_RECORD_KEY, 0);
	}

	saveDwarvenKingDamageRecord(record: string): void {
		LocalStorage.setItem(DAMAGE_RECORD_KEY, record);
	}

	/** Notes a system that opens when the running guide ends. */
	saveUnlockTypeAferGuide(system: number): void {
		const waiting = this.gaveUnlockTypeAferGuide();
		if (!waiting.includes(system)) LocalStorage.setItem(WAITING_UNLOCKS_KEY, [...waiting, system]);
	}

	/** The systems that wait for the running guide. Older saves hold a single one, or 0. */
	gaveUnlockTypeAferGuide(): number[] {
		const waiting = LocalStorage.getItem<number | number[]>(WAITING_UNLOCKS_KEY, []);
		return [waiting].flat().filter((system) => system > 0);
	}

	clearUnlockTypeAferGuide(): void {
		LocalStorage.removeItem(WAITING_UNLOCKS_KEY);
	}
}

/** Icons on their way to a counter; nothing depends on them. */
function showFlight(id: number, amount: Amount, { sourcePos, priority, flyCnt, isHeld }: GrantOptions): void {
	const show = { sourcePos, priority, flyCnt, isHeld };
	if (id < ASSET_TYPE.Equip) neighbours.flights.addAsset(id, amount, show);
	else neighbours.flights.addOtherAsset(id, amount, show);
}

function isPositive(amount: Amount): boolean {
	return !NumberPlus.compare(0, amount);
}

function wholeSum(a: Amount, b: Amount): string {
	return NumberPlus.toFixed(NumberPlus.add(a, b), 0);
}

function announce(id: number): void {
	globalEvents.emit(assetItemChange(id));
}

function reportGrant(id: number, amount: Amount, options?: GrantOptions): void {
	const { reports } = neighbours;
	const GetType = options?.type;
	if (id === ASSET_TYPE.Coin && isPositive(amount)) {
		reports.reportGoldGet({ GetGoldNum: String(amount), GetType });
	} else if (id === ASSET_TYPE.Diamond) {
		reports.reportGemGet({ GemNum: Number(amount), GetType });
	}
	reportBalance(id);
}

function reportBalance(id: number): void {
	const balance = UserData.Instance.getItem(id);
	if (id === ASSET_TYPE.Coin) neighbours.reports.setUserProperty({ GoldCoin: balance });
	if (id === ASSET_TYPE.Diamond) neighbours.reports.setUserProperty({ Gem: balance });
}
