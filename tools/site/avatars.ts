export const AVATARS: Record<string, string> = {};
export async function avatar(_path: string): Promise<Uint8Array> {
	return new Uint8Array();
}
