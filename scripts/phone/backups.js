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
 * Excludes the app from backups: offline queues that are restored on another phone would be sent twice. From
 * Android 12 on `allowBackup` alone prevents backups to the cloud, but not a transfer to a new phone.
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
				// Libraries set these attributes too, and a build fails if two values differ.
				"tools:replace":
					"android:allowBackup,android:fullBackupContent,android:dataExtractionRules",
			});
			return built;
		},
	);
