import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { launch, root } from "./processes.mjs";

const NATIVE = { android: /\.(kt|java)$/, ios: /\.(swift|mm?|h)$/ };

/** What Expo finds to link. */
export async function ask(command, platform) {
	const { ok, output } = await launch("node", [
		"node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js",
		...[command, "--json", "--platform", platform],
	]).ended;
	if (!ok) throw new Error(output);
	return JSON.parse(output);
}

const wordsIn = (folder, files) =>
	readdirSync(folder, { recursive: true })
		.filter((name) => files.test(name) && !/(^|\/)(node_modules|example)\//.test(name))
		.flatMap((name) => readFileSync(join(folder, name), "utf8").match(/\b\w+\b/g) ?? []);

/**
 * All words in the native sources that a phone's build links, among them the names of its native modules. A
 * module that isn't linked is missing, whatever the script expects.
 */
export async function linkedModules(platform) {
	const [libraries, expo] = await Promise.all([
		ask("react-native-config", platform),
		ask("resolve", platform === "ios" ? "apple" : platform),
	]);
	const folders = [
		...Object.values(libraries.dependencies)
			.filter(({ platforms }) => platforms[platform])
			.map((library) => library.root),
		...expo.modules.flatMap(({ projects, pods }) =>
			(projects ?? pods).map(({ sourceDir, podspecDir }) => sourceDir ?? podspecDir),
		),
		join(root, "node_modules/expo-modules-core"),
	];
	const own = join(root, "node_modules/react-native/src/private");
	return new Set([
		...folders.flatMap((folder) => wordsIn(folder, NATIVE[platform])),
		...wordsIn(own, /\.js$/),
	]);
}
