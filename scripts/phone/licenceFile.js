const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { IOSConfig, withDangerousMod, withXcodeProject } = require("expo/config-plugins");
const { licences } = require("./licences");

const FILE = "licences.txt";

/** Adds the licence texts of everything in the app. */
module.exports = (config) =>
	withXcodeProject(
		withDangerousMod(config, [
			"android",
			(built) => {
				const folder = join(built.modRequest.platformProjectRoot, "app/src/main/assets");
				mkdirSync(folder, { recursive: true });
				writeFileSync(join(folder, FILE), licences());
				return built;
			},
		]),
		(built) => {
			const { platformProjectRoot, projectName } = built.modRequest;
			const filepath = `${projectName}/${FILE}`;
			writeFileSync(join(platformProjectRoot, filepath), licences());
			if (!built.modResults.hasFile(filepath))
				IOSConfig.XcodeUtils.addResourceFileToGroup({
					filepath,
					groupName: projectName,
					project: built.modResults,
					isBuildFile: true,
				});
			return built;
		},
	);
