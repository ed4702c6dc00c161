declare module "*.mp4" {
	/** A browser gets an address, a phone a number that stands for the file. */
	const source: number | string;
	export default source;
}
