import { Children, isValidElement, type PropsWithChildren, type ReactNode } from "react";

/** The text within React nodes. Doesn't include what components render themselves. */
export const readText = (node: ReactNode): string =>
	Children.toArray(node)
		.map((part) => {
			if (isValidElement<PropsWithChildren>(part)) return readText(part.props.children);
			return typeof part === "string" || typeof part === "number" ? String(part).trim() : "";
		})
		.filter(Boolean)
		.join(". ");
