import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { buildThemedStyles, Icon, type IconName, PressableRow, Typography } from "@/tessaline";

interface EditableBlockProps {
	title?: string;
	icon?: IconName;
	/** The arrow's label for screen readers. */
	editLabel: string;
	/** Without it, the block is read-only. */
	onEdit?: () => void;
	/** The block's name in monitoring, since the title may contain a client's text. */
	"observability-label": string;
	children?: ReactNode;
}

/**
 * An editable part of a card that contains pressable elements, such as an address. A press anywhere else opens
 * the editor. Screen readers find the arrow and each of the elements. All cards that open a form have this
 * arrow.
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
	/** A touch area of 44 by 44 in the space of the icon. */
	arrow: { padding: 10, margin: -10 },
	content: { flex: 1, rowGap: tokens["space-smaller"] },
	pressed: { opacity: tokens["opacity-pressed"] },
}));
