declare module "*.mp4" {
	/** An address in a browser, an asset's number on a phone. */
	const source: number | string;
	export default source;
}
