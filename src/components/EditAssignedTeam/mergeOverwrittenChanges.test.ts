import { mergeOverwrittenChanges } from "./mergeOverwrittenChanges";

// Dana was in the team, and Ben was added here. A moment later, the service has:
test.each([
	["both", "dana ben", undefined],
	["Dana only, since a colleague took Ben off again", "dana", undefined],
	["Dana and Tom, whom somebody added at the same moment", "dana tom", "dana tom ben"],
	["Ben only, since Dana was taken off after that", "ben", undefined],
	["nobody, since Dana was taken off at the same moment", "", "ben"],
])("%s", (_, now, wanted) => {
	const listOf = (names: string) => names.split(" ").filter(Boolean);
	expect(mergeOverwrittenChanges(["dana"], ["dana", "ben"], listOf(now))?.join(" ")).toBe(wanted);
});
