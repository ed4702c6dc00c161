import { buildThemedStyles, type Tokens } from "../theme";
import type { SpaceName } from "./types";

export const getSpace = (tokens: Tokens, name: SpaceName): number =>
	name === "none" ? 0 : tokens[`space-${name}`];

export const useStyles = buildThemedStyles(() => ({
	row: { flexDirection: "row" },
	equalWidth: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
}));
