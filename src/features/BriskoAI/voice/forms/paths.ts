import { isRecord } from "@/utils/typeGuards";

/** A copy of `holder` in which `path` leads to `value`; what is missing on the way is made. */
export function withValue(holder: unknown, [key, ...rest]: string[], value: unknown): unknown {
	if (key === undefined) return value;
	const inner = withValue(isRecord(holder) ? holder[key] : undefined, rest, value);
	if (!Array.isArray(holder)) return { ...(isRecord(holder) ? holder : {}), [key]: inner };
	const copy: unknown[] = [...holder];
	copy[Number(key)] = inner;
	return copy;
}

/** A copy of `holder` without what `path` leads to. */
export function withoutValue(holder: unknown, [key, ...rest]: string[]): unknown {
	if (!isRecord(holder) || key === undefined || !Object.hasOwn(holder, key)) return holder;
	const { [key]: found, ...others } = holder;
	return rest.length ? { ...holder, [key]: withoutValue(found, rest) } : others;
}
