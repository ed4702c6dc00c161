import { type ReactElement, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	AutoLink,
	buildThemedStyles,
	type ColorName,
	IconButton,
	type IconName,
	type MaxLines,
	PressableRow,
	ScreenReaderGroup,
	Text,
	type TextAlign,
	useCanSelect,
	useCreateLinkedText,
	useIsInScreenReaderGroup,
} from "@/tessaline";
import { messages } from "./messages";

interface TitledDetailProps {
	title?: string;
	/** Without it, nothing is drawn. */
	displayText?: string;
	hyperlink?: boolean;
	displayTextAlign?: TextAlign;
	displayTextMaxLines?: MaxLines;
	/** Turns addresses and numbers in the text into links. */
	displayTextLinkable?: boolean;
	subduedTitle?: boolean;
	onPress?: () => void;
	onLongPress?: () => void;
	accessibilityLabel?: string;
	accessibilityValue?: { text: string };
	accessibilityHint?: string;
	/** Needs `iconColor` and `onIconPress` as well. */
	icon?: IconName;
	iconColor?: ColorName;
	onIconPress?: () => void;
	/** Rendered after the row; normally a sheet that one of the presses opens. */
	bottomSheet?: ReactElement;
}

const subduedTitleStyle = { level: "textSupporting", variation: "subdued" } as const;
const strongTitleStyle = { emphasis: "strong" } as const;

const SELECTABLE_AFTER_MS = 100;

/** Text becomes selectable only after a moment: otherwise it could catch the press that opened the screen. */
function useIsSelectable(isLink: boolean) {
	const [isSelectable, setIsSelectable] = useState(false);
	const canSelect = useCanSelect();
	useEffect(() => {
		const timer = setTimeout(() => setIsSelectable(!isLink), SELECTABLE_AFTER_MS);
		return () => clearTimeout(timer);
	}, [isLink]);
	return isSelectable && !isLink && canSelect;
}

/** A small title with its value below. */
export function TitledDetail(props: TitledDetailProps) {
	if (props.displayText === undefined) return null;
	return <Detail {...props} displayText={props.displayText} />;
}

function Detail({
	title,
	displayText,
	hyperlink = false,
	displayTextAlign,
	displayTextMaxLines,
	displayTextLinkable = false,
	subduedTitle = true,
	onPress,
	onLongPress,
	accessibilityLabel,
	accessibilityValue,
	accessibilityHint,
	icon,
	iconColor,
	onIconPress,
	bottomSheet,
}: TitledDetailProps & { displayText: string }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isSelectable = useIsSelectable(hyperlink);
	const isInScreenReaderGroup = useIsInScreenReaderGroup();
	const { matches } = useCreateLinkedText({ text: displayTextLinkable ? displayText : "" });
	const hasLinks = Object.keys(matches).length > 0;
	const iconButton =
		icon && iconColor && onIconPress ? (
			<IconButton
				name={icon}
				color={iconColor}
				accessibilityLabel={formatMessage(messages.iconAccessibilityLabel)}
				onPress={onIconPress}
			/>
		) : null;
	const hasIcon = iconButton !== null;
	const texts = (
		<>
			{title ? (
				<Text {...(subduedTitle ? subduedTitleStyle : strongTitleStyle)}>{title}</Text>
			) : null}
			{hasLinks ? (
				<AutoLink selectable={isSelectable}>{displayText}</AutoLink>
			) : (
				<Text
					align={displayTextAlign}
					maxLines={hasIcon ? undefined : displayTextMaxLines}
					variation={hyperlink && !hasIcon ? "interactive" : undefined}
					selectable={isSelectable && !hasIcon}
				>
					{displayText}
				</Text>
			)}
		</>
	);
	if (hasIcon) {
		return (
			<>
				<View style={styles.row}>
					<PressableRow onPress={onPress} onLongPress={onLongPress} style={styles.texts}>
						{texts}
					</PressableRow>
					<View style={styles.icon}>{iconButton}</View>
				</View>
				{bottomSheet}
			</>
		);
	}
	return (
		<>
			{onPress ? (
				<PressableRow
					accessibilityLabel={accessibilityLabel ?? title}
					accessibilityValue={accessibilityValue ?? { text: displayText }}
					accessibilityHint={accessibilityHint}
					accessibilityRole={hyperlink ? "link" : "button"}
					onPress={onPress}
					onLongPress={onLongPress}
				>
					{texts}
				</PressableRow>
			) : (
				// Without a label, the texts are read out. A surrounding row that is pressed as a whole repeats the
				// texts and labels of its content, but no values.
				<View
					// Links inside a single accessible element couldn't be pressed. And a button around such an element would have
					// nothing to read out on Android.
					accessible={!hasLinks && !isInScreenReaderGroup}
					accessibilityLabel={accessibilityLabel ?? (accessibilityValue && title)}
					accessibilityValue={accessibilityValue}
					accessibilityHint={accessibilityHint}
					style={styles.detail}
				>
					<ScreenReaderGroup>{texts}</ScreenReaderGroup>
				</View>
			)}
			{bottomSheet}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	// Beside other content, a long value wraps instead of leaving the screen.
	detail: { maxWidth: "100%" },
	row: { flexDirection: "row" },
	texts: { flex: 1 },
	icon: { width: tokens["space-largest"] },
}));
