import { services, wait } from "../../engine";

/** The player's data at the host, handed down by the start-up. */
export interface CloudCopy {
	read(names: string[]): Promise<Record<string, unknown>>;
	write(record: Record<string, string>): Promise<void>;
}

const LONGEST_PAUSE = 60;
const writers = new WeakMap<CloudCopy, CloudWriter>();

/**
 * Sends texts to the cloud copy one at a time, so that they land in order. Of the texts that come while one is on its
 * way only the newest matters. A refused one is sent again after a pause that grows.
 */
export class CloudWriter {
	private waiting: Record<string, string> | null = null;
	private isSending = false;
	/** In a row. */
	private refusals = 0;

	private constructor(private readonly cloud: CloudCopy) {}

	/** One for each cloud copy: a restarted game must not overtake what the one before it still sends. */
	static of(cloud: CloudCopy): CloudWriter {
		let writer = writers.get(cloud);
		if (!writer) writers.set(cloud, (writer = new CloudWriter(cloud)));
		return writer;
	}

	/** Whether the last text that was answered is not kept there. */
	get isRefused(): boolean {
		return this.refusals > 0;
	}

	send(record: Record<string, string>): void {
		this.waiting = record;
		if (!this.isSending) void this.sendAll();
	}

	private async sendAll(): Promise<void> {
		this.isSending = true;
		while (this.waiting) {
			const record = this.waiting;
			this.waiting = null;
			try {
				await this.cloud.write(record);
				this.refusals = 0;
			} catch (error) {
				services.log.warn("The cloud copy was not written, trying again:", error);
				this.waiting ??= record;
				await wait(Math.min(2 ** this.refusals++, LONGEST_PAUSE));
			}
		}
		this.isSending = false;
	}
}
