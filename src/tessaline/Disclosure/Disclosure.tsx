import { plain } from "../plain";
import type { DisclosureProps } from "./types";

/** Control points of the curve that both of its motions follow. */
export const EASE_CUBIC_IN_OUT = [0.645, 0.045, 0.355, 1] as const;

export const Disclosure = ({ header, content, open }: DisclosureProps) =>
	plain(null, [header, open && content]);
