import type { SpaceName } from "../Content";
import type { TextEmphasis, TextLevel } from "../Text";

export interface TextListProps {
	items?: string[];
	level?: TextLevel;
	emphasis?: TextEmphasis;
	spacing?: SpaceName;
	childSpacing?: SpaceName;
}
