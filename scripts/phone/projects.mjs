// Generates the Android and the iOS project in a temporary folder. Fails if one lacks a setting that has been
// necessary to fix a failed build or a fault on phones:
//   node scripts/phone/projects.mjs
import { cpSync, readFileSync, symlinkSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { bundler, bundlerSettings } from "../lib/bundler.mjs";
import { runAutolinking } from "../lib/linkedModules.mjs";
import { installPackages } from "../lib/packages.mjs";
import { endOnSignal, giveUp, isMainModule, launch, temporaryFolder } from "../lib/processes.mjs";
import { root } from "../lib/root.mjs";
import {
	IOS_LISTENERS_FILE,
	requiredInEveryBuild,
	requiredInReleases,
} from "./requiredContents.mjs";

/** The settings of a release that change the native projects. */
const settings = {
	GOOGLE_WEB_CLIENT_ID: "1-b.apps.googleusercontent.com",
	GOOGLE_IOS_CLIENT_ID: "1-a.apps.googleusercontent.com",
	FIREBASE_ANDROID_FILE: "google-services.json",
	FIREBASE_IOS_FILE: "GoogleService-Info.plist",
	LINK_DOMAIN: "links.test",
	APPSFLYER_DEV_KEY: "key",
	APP_STORE_ID: "1",
	APPLE_TEAM_ID: "TEAM123456",
	GOOGLE_MAPS_KEY: "androids-maps",
	GOOGLE_MAPS_IOS_KEY: "iphones-maps",
	INTERCOM_APP_ID: "app",
	INTERCOM_ANDROID_KEY: "key",
	INTERCOM_IOS_KEY: "key",
};

/** What these files lack, each with the consequence. `requiredContents` has texts and patterns for each file. */
function findMissingContents(folder, requiredContents) {
	const faults = [];
	for (const [file, requirements] of Object.entries(requiredContents)) {
		const text = readFileSync(join(folder, file), "utf8");
		for (const [content, consequence] of requirements) {
			const hasContent = typeof content === "string" ? text.includes(content) : content.test(text);
			if (!hasContent) faults.push(`${file} lacks ${content}: ${consequence}.`);
		}
	}
	return faults;
}

/** Prepares a folder in which Expo can generate the native projects. */
function copySources(folder) {
	for (const name of ["app.json", "package.json", "react-native.config.js", "assets", "modules"])
		cpSync(join(root, name), join(folder, name), { recursive: true });
	cpSync(join(root, "scripts/phone"), join(folder, "scripts/phone"), { recursive: true });
	symlinkSync(join(root, "node_modules"), join(folder, "node_modules"));
	writeFileSync(join(folder, settings.FIREBASE_ANDROID_FILE), "{}");
	const emptyPlist = '<plist version="1.0"><dict/></plist>';
	writeFileSync(join(folder, settings.FIREBASE_IOS_FILE), emptyPlist);
}

/** Generates both native projects, or updates those of an earlier build. */
async function generateProjects(folder, buildSettings) {
	const env = { ...bundlerSettings(), CI: "1" };
	for (const [name, value] of Object.entries(buildSettings)) env[`EXPO_PUBLIC_${name}`] = value;
	const args = [bundler, "prebuild", "--no-install", folder];
	const { ok, output } = await launch("node", args, { env }).ended;
	if (!ok) throw new Error(output);
	const { modules } = await runAutolinking("resolve", "apple");
	const listeners = modules.flatMap(({ appDelegateSubscribers }) => appDelegateSubscribers);
	writeFileSync(join(folder, IOS_LISTENERS_FILE), JSON.stringify(listeners));
}

/** Generates the projects with more and more settings. Returns what they lack. */
async function checkProjects(folder) {
	copySources(folder);
	const withoutSettings = {};
	const withGoogleOnAndroid = { GOOGLE_WEB_CLIENT_ID: settings.GOOGLE_WEB_CLIENT_ID };
	const faults = [];
	for (const buildSettings of [withoutSettings, withGoogleOnAndroid, settings]) {
		await generateProjects(folder, buildSettings);
		faults.push(...findMissingContents(folder, requiredInEveryBuild));
	}
	return [...faults, ...findMissingContents(folder, requiredInReleases)];
}

if (isMainModule(import.meta)) {
	endOnSignal();
	await installPackages();
	const folder = temporaryFolder("projects");
	const faults = await checkProjects(folder).catch((error) => giveUp(error.message));
	if (faults.length) giveUp(faults.join("\n"));
	console.log("Both projects can be made, and hold what builds and phones need.");
}
