import { Text as NativeText, Platform } from "react-native";
import { useTessalineI18n } from "../i18n";
import { useCanSelect } from "../platform/ScreenReaderGroup";
import { Text } from "../Text";
import { TypographyGestureDetector } from "../Typography";
import { useTessalineTheme } from "../theme";
import { Link } from "./Link";
import { type LinkMatch, onLongPressLink, onPressLink } from "./links";
import type { AutoLinkProps } from "./types";
import { useCreateLinkedText } from "./useCreateLinkedText";

/** Shows text from any source, with e-mail addresses, phone numbers and web addresses as links. */
export function AutoLink({
	children = "",
	email,
	phone,
	urls,
	bottomTabsVisible = true,
	selectable,
}: AutoLinkProps) {
	const canSelect = useCanSelect();
	const isSelectable = selectable ?? canSelect;
	const { tokens } = useTessalineTheme();
	const { splitText, matches } = useCreateLinkedText({ text: children, email, phone, urls });
	return (
		<TypographyGestureDetector>
			<NativeText selectable={isSelectable} selectionColor={tokens["color-brand--highlight"]}>
				{splitText.map((part, index) => (
					<ComposeTextWithLinks
						key={index}
						part={part}
						match={matches[index]}
						bottomTabsVisible={bottomTabsVisible}
						selectable={isSelectable}
					/>
				))}
			</NativeText>
		</TypographyGestureDetector>
	);
}

interface ComposeTextWithLinksProps {
	part: string;
	match?: LinkMatch;
	bottomTabsVisible: boolean;
	selectable?: boolean;
}

export function ComposeTextWithLinks({
	part,
	match,
	bottomTabsVisible,
	selectable = true,
}: ComposeTextWithLinksProps) {
	const { t } = useTessalineI18n();
	if (!match) return <Text selectable={selectable}>{part}</Text>;
	// Android selects text with a long press, so links can't be copied that way.
	const canCopy = !selectable || Platform.OS !== "android";
	return (
		<Link
			onPress={() => onPressLink(match)}
			onLongPress={canCopy ? () => onLongPressLink(match, bottomTabsVisible, t) : undefined}
		>
			{part}
		</Link>
	);
}
