import {
	type Amount,
	ASSET_TYPE,
	assetItemChange,
	fact,
	form,
	GameConst,
	ITEM_TYPE,
	Kept,
	NumberPlus,
	Singleton,
} from "../../core";
import { globalEvents, services, storage } from "../../engine";
import { AssetCfg } from "../../tables";
import { type FlightOptions, neighbours } from "../neighbours";
import { PendingCredits } from "./PendingCredits";
import type { AssetGetType, AssetUseType } from "./reasons";

const purse = form.byId(form.amount());
const ids = form.list(form.number());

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

	/** While no frames run: an ad may pay out behind a page that never comes back. */
	isAway = false;

	private readonly pending = new PendingCredits();
	/** Coins on their way are saved as if they were here, so that no closed page loses any. */
	private readonly items = new Kept("user-currency", {
		...purse,
		write: (items: Map<number, string>, before) => {
			const coins = this.pending.coins.reduce<string>(wholeSum, items.get(ASSET_TYPE.Coin) ?? "0");
			return purse.write(new Map(items).set(ASSET_TYPE.Coin, coins), before);
		},
	});
	/** In the short form. */
	private readonly damageRecord = new Kept("user-dwarvenKing-damage-record", form.text("0"));
	/** A single one is stored alone; 0 stands for none. */
	private readonly waitingUnlocks = new Kept("user-next-unlock-data", {
		...ids,
		read: (stored) => ids.read([stored].flat()),
		write: (systems: number[]) => (systems.length === 1 ? systems[0] : systems),
	});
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
		this.items.load();
		this.isAway = false;
		this.pending.clear();
		this.isLowBattery = undefined;
	}

	save(): void {
		this.items.save();
	}

	saveItems(): void {
		this.save();
	}

	getItem(id: number): string {
		return fact(`item ${id}`, () => this.items.value.get(id) ?? "0");
	}

	/** Sets a balance and tells nobody. */
	setItem(id: number, amount: Amount): void {
		this.items.change((items) => items.set(id, NumberPlus.toFixed(amount, 0)));
	}

	/** Gives a new player his first ones. Who has ever had any keeps what he has, whatever becomes of other records. */
	beginWith(id: number, amount: Amount): void {
		if (!this.items.value.has(id)) this.setItem(id, amount);
	}

	setMemItem(id: number, amount: Amount): void {
		this.setItem(id, amount);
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
		let isHeld = false;
		const credit = () => {
			isHeld = true;
			this.setItem(ASSET_TYPE.Coin, NumberPlus.add(this.coins, amount));
			reportGrant(ASSET_TYPE.Coin, amount, options);
			options.callback?.();
			announce(ASSET_TYPE.Coin);
		};
		if (options.sourcePos) {
			this.pending.add(amount, credit);
			this.save();
			showFlight(ASSET_TYPE.Coin, amount, { ...options, isHeld: () => isHeld }); // who looks away has them before they land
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
		showFlight(id, amount, { ...options, isHeld: () => true });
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

	/** Credits at once what is still on its way: the page may never come back. */
	settle(): void {
		this.pending.completeAll();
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
	getDwarvenKingDamageRecord(): string {
		return this.damageRecord.value;
	}

	saveDwarvenKingDamageRecord(record: string): void {
		this.damageRecord.value = record;
	}

	/** Notes a system that opens when the running guide ends. */
	saveUnlockTypeAferGuide(system: number): void {
		if (!this.gaveUnlockTypeAferGuide().includes(system)) this.waitingUnlocks.change((waiting) => waiting.push(system));
	}

	/** The systems that wait for the running guide. */
	gaveUnlockTypeAferGuide(): number[] {
		return this.waitingUnlocks.value.filter((system) => system > 0);
	}

	clearUnlockTypeAferGuide(): void {
		this.waitingUnlocks.clear();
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
