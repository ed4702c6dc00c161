import isEqual from "fast-deep-equal";

interface Line {
	id: string;
}

/** Updates copied line items whose originals have changed. Copies that the user has edited stay. */
export function followLines<Copy extends Line>(
	held: readonly Copy[] = [],
	before: readonly Copy[] = [],
	newest: readonly Copy[] = [],
): Copy[] {
	const findIn = (lines: readonly Copy[], { id }: Copy) => lines.find((line) => line.id === id);
	const followed = held.flatMap((line) => {
		const isUntouched = isEqual(line, findIn(before, line));
		return isUntouched ? (findIn(newest, line) ?? []) : line;
	});
	const added = newest.filter((line) => !findIn(before, line) && !findIn(held, line));
	return [...followed, ...added];
}
