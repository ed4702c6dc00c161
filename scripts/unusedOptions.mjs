// Lists options that no caller sets, and members of objects that nobody reads.
import { createProgram, isTest, pathOf } from "./lib/builds.mjs";
import { isForeignFile } from "./lib/memberMarks.mjs";
import { findMemberUses } from "./lib/memberUses.mjs";
import { isPromised, promisedMembers } from "./lib/promisedNames.mjs";
import { findUnusedMembers } from "./lib/unusedMembers.mjs";

/** A page of the gallery counts as a test: what it alone shows, no user ever sees. */
const isAppCode = (file) => {
	const path = pathOf(file);
	const isShownOnly = /\.gallery\.tsx$|\/galleryParts\.tsx$/.test(path);
	return path.startsWith("src/") && !isForeignFile(file) && !isTest(path) && !isShownOnly;
};

const seen = new Set();
const builds = [[".web"], [".native"]].map((endings) => {
	const program = createProgram(endings);
	// What both builds have is the same in both, and looked at once.
	const files = program.getSourceFiles().filter((file) => isAppCode(file) && !seen.has(file));
	for (const file of files) seen.add(file);
	const checker = program.getTypeChecker();
	return { files, checker, uses: findMemberUses(files, checker) };
});
const marked = (kind) => new Set(builds.flatMap(({ uses }) => [...uses[kind]]));
const uses = {
	options: marked("options"),
	readMembers: marked("readMembers"),
	setMembers: marked("setMembers"),
};

/** `index.web.ts` and `index.native.ts` offer the same, and each build has only one of them. */
const withoutEnding = (file) => file.fileName.replace(/(\.(web|native|ios|android))?\.tsx?$/, "");
const timesSeen = new Map();
for (const file of seen)
	timesSeen.set(withoutEnding(file), (timesSeen.get(withoutEnding(file)) ?? 0) + 1);

const [{ files, checker }] = builds;
const faults = findUnusedMembers(
	files.filter((file) => timesSeen.get(withoutEnding(file)) === 1),
	checker,
	uses,
).filter(({ path, name }) => !isPromised(promisedMembers, path, name));
const lines = faults.map(({ path, line, name, fault }) => `${path}:${line} ${name} ${fault}`);
const inOrder = new Intl.Collator("en", { numeric: true });
for (const line of lines.sort(inOrder.compare)) console.log(line);
console.log(
	lines.length
		? `\n${lines.length} options and members are unused. What has to stay is listed in scripts/promisedNames.txt.`
		: "No option is unused.",
);
