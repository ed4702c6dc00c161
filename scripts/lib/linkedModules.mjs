import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { launch } from "./processes.mjs";
import { root } from "./root.mjs";

const NATIVE_SOURCES = { android: /\.(kt|java)$/, ios: /\.(swift|mm?|h)$/ };

/** Runs a command of Expo's autolinking, which lists the libraries that a phone's build links. */
export async function runAutolinking(command, platform) {
	const { ok, output } = await launch("node", [
		"node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js",
		command,
		"--json",
		"--platform",
		platform,
	]).ended;
	if (!ok) throw new Error(output);
	return JSON.parse(output);
}

function wordsIn(folder, filePattern) {
	const files = readdirSync(folder, { recursive: true }).filter(
		(file) => filePattern.test(file) && !/(^|\/)(node_modules|example)\//.test(file),
	);
	return files.flatMap((file) => readFileSync(join(folder, file), "utf8").match(/\b\w+\b/g) ?? []);
}

/**
 * All words in the native sources that a phone's build links, among them the names of its native modules. A
 * module that isn't linked is missing, whatever the script expects.
 */
async function findLinkedModules(platform) {
	const [libraries, expo] = await Promise.all([
		runAutolinking("react-native-config", platform),
		runAutolinking("resolve", platform === "ios" ? "apple" : platform),
	]);
	const libraryFolders = Object.values(libraries.dependencies)
		.filter(({ platforms }) => platforms[platform])
		.map((library) => library.root);
	const expoFolders = expo.modules.flatMap(({ projects, pods }) => {
		// Android's projects, or iOS's pods.
		if (projects) return projects.map(({ sourceDir }) => sourceDir);
		return pods.map(({ podspecDir }) => podspecDir);
	});
	const nativeFolders = [
		...libraryFolders,
		...expoFolders,
		join(root, "node_modules/expo-modules-core"),
	];
	// React Native's own modules are named in its scripts.
	const reactNativeScripts = join(root, "node_modules/react-native/src/private");
	return new Set([
		...nativeFolders.flatMap((folder) => wordsIn(folder, NATIVE_SOURCES[platform])),
		...wordsIn(reactNativeScripts, /\.js$/),
	]);
}

/** The file in a folder of phone scripts that lists the linked modules, so that each start needn't find them. */
const fileOf = (folder, platform) => join(folder, `${platform}.modules.json`);

export async function writeLinkedModules(folder, platform) {
	const linkedModules = await findLinkedModules(platform);
	writeFileSync(fileOf(folder, platform), JSON.stringify([...linkedModules]));
}

export function readLinkedModules(folder, platform) {
	const names = JSON.parse(readFileSync(fileOf(folder, platform), "utf8"));
	return new Set(names);
}
