import { Children, isValidElement, type PropsWithChildren, type ReactNode } from "react";

/** The words that stand in what is handed to a component; what draws its own isn't looked into. */
export const readText = (node: ReactNode): string =>
	Children.toArray(node)
		.map((part) => {
			if (isValidElement<PropsWithChildren>(part)) return readText(part.props.children);
			return typeof part === "string" || typeof part === "number" ? String(part).trim() : "";
		})
		.filter(Boolean)
		.join(". ");
