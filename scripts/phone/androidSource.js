const { mkdir, writeFile } = require("node:fs/promises");
const { join } = require("node:path");
const { withDangerousMod } = require("expo/config-plugins");

/** Writes a file beside Android's own sources of the app. `source` gets the name of their package. */
module.exports = (config, file, source) => {
	const { package: name } = config.android;
	return withDangerousMod(config, [
		"android",
		async (built) => {
			const { platformProjectRoot } = built.modRequest;
			const folder = join(platformProjectRoot, "app/src/main/java", ...name.split("."));
			await mkdir(folder, { recursive: true });
			await writeFile(join(folder, file), source(name));
			return built;
		},
	]);
};
