const { mkdir, writeFile } = require("node:fs/promises");
const { dirname, join } = require("node:path");
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require("expo/config-plugins");

const FILE = "app/src/main/res/xml/nothing_leaves.xml";
const domains = ["root", "file", "database", "sharedpref", "external"];
const all = domains.map((domain) => `<exclude domain="${domain}" path="." />`).join("");
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>${all}</cloud-backup>
  <device-transfer>${all}</device-transfer>
</data-extraction-rules>
`;

/**
 * What waits to be sent belongs to one phone: copied to the next one, it would be sent twice. Since Android 12
 * `allowBackup` alone keeps it from the cloud, but not from a new phone beside the old one.
 */
module.exports = (config) =>
	withAndroidManifest(
		withDangerousMod(config, [
			"android",
			async (built) => {
				const file = join(built.modRequest.platformProjectRoot, FILE);
				await mkdir(dirname(file), { recursive: true });
				await writeFile(file, rules);
				return built;
			},
		]),
		(built) => {
			AndroidConfig.Manifest.ensureToolsAvailable(built.modResults);
			const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(built.modResults);
			Object.assign($, {
				"android:allowBackup": "false",
				"android:fullBackupContent": "false",
				"android:dataExtractionRules": "@xml/nothing_leaves",
				// Libraries have rules of their own, and a build stops where two disagree.
				"tools:replace":
					"android:allowBackup,android:fullBackupContent,android:dataExtractionRules",
			});
			return built;
		},
	);
