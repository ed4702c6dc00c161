const { mkdir, writeFile } = require("node:fs/promises");
const { join } = require("node:path");
const { withDangerousMod } = require("expo/config-plugins");

/** Writes a file next to the app's own Android sources. `source` gets the name of their package. */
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
