import { type ComponentType, createElement, type PropsWithChildren, type ReactNode } from "react";

/** Puts the innermost element into all providers, the first of the list outermost. */
export function nest(
	providers: readonly ComponentType<PropsWithChildren>[],
	innermost: ReactNode,
): ReactNode {
	return providers.reduceRight<ReactNode>(
		(inside, Provider) => createElement(Provider, null, inside),
		innermost,
	);
}
