/** Types for importing only the parts of the library that are used. */
declare module "node-forge/lib/forge" {
	import * as forge from "node-forge";
	export default forge;
}
declare module "node-forge/lib/rsa";
declare module "node-forge/lib/sha256";
