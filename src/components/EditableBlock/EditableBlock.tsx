import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { buildThemedStyles, Icon, type IconName, PressableRow, Typography } from "@/tessaline";

interface EditableBlockProps {
	title?: string;
	icon?: IconName;
	/** What the arrow does, for screen readers. */
	editLabel: string;
	/** Without it the block can only be read. */
	onEdit?: () => void;
	/** What monitoring calls it: the title may be a client's words. */
	"observability-label": string;
	children?: ReactNode;
}

/**
 * A part of a card that one can edit, with things inside that can be pressed by themselves, such as an
 * address. A press anywhere else opens the editor; screen readers find the arrow and each of the things. All
 * cards that open a form have the same arrow.
 */
export function EditableBlock({
	title,
	icon = "longArrowRight",
	editLabel,
	onEdit,
	"observability-label": label,
	children,
}: EditableBlockProps) {
	const styles = useStyles();
	const content = (
		<>
			<View style={styles.content}>
				{title ? (
					<Typography
						color="heading"
						fontWeight="bold"
						lineHeight="base"
						accessibilityRole="header"
						selectable={false}
					>
						{title}
					</Typography>
				) : null}
				{children}
			</View>
			{onEdit ? (
				<PressableRow
					accessibilityLabel={editLabel}
					observability-label={label}
					onPress={onEdit}
					style={styles.arrow}
				>
					<Icon name={icon} color="interactive" />
				</PressableRow>
			) : null}
		</>
	);
	if (!onEdit) return <View style={styles.row}>{content}</View>;
	return (
		<Pressable
			accessible={false}
			focusable={false}
			observability-label={label}
			onPress={onEdit}
			style={({ pressed }) => [styles.row, pressed && styles.pressed]}
		>
			{content}
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "flex-start",
		columnGap: tokens["space-small"],
		padding: tokens["space-base"],
	},
	/** 44 by 44 for a finger, a keyboard or a screen reader, in the room of the icon. */
	arrow: { padding: 10, margin: -10 },
	content: { flex: 1, rowGap: tokens["space-smaller"] },
	pressed: { opacity: tokens["opacity-pressed"] },
}));
