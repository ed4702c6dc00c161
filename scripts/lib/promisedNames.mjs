import { readFileSync } from "node:fs";

const promises = readFileSync("scripts/promisedNames.txt", "utf8")
	.split("\n")
	.filter((line) => line && !line.startsWith("#"))
	.flatMap((line) => {
		const [folder, names] = line.split(": ");
		return names.split(" ").map((name) => ({ folder, name }));
	});
const isOfMember = ({ name }) => name.includes(".");

/** Names that folders keep exporting although no file imports them. */
export const promisedExports = promises.filter((promise) => !isOfMember(promise));
/** Options that stay although no caller sets them: `MenuProps.iconColor`. */
export const promisedMembers = promises.filter(isOfMember);

export const isPromised = (promised, path, name) =>
	promised.some((promise) => promise.name === name && path.startsWith(`${promise.folder}/`));
