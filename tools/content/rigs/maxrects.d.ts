/** The package's main file cannot be imported by Node; this one can, but has no types of its own. */
declare module "maxrects-packer/dist/maxrects-packer.mjs" {
	export * from "maxrects-packer";
}
