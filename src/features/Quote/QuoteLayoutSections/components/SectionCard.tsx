import type { ReactNode } from "react";
import { View } from "react-native";
import { ActionItem, buildThemedStyles, Card } from "@/tessaline";

export interface SectionCardProps {
	/** Without it the section is read-only. */
	onEdit?: () => void;
	/** The section can't be edited now, and the card shows that. */
	disabled?: boolean;
}

interface Props extends SectionCardProps {
	title: string;
	label: string;
	hasContent: boolean;
	children: ReactNode;
}

/** A section of the client's view of a quote. An empty one shows only its name and a plus. */
export function SectionCard({ title, label, hasContent, onEdit, disabled, children }: Props) {
	const styles = useStyles();
	const icon = disabled ? "editDisabled" : "longArrowRight";
	return (
		<Card>
			<ActionItem
				title={title}
				observability-label={label}
				actionIcon={hasContent ? icon : "plus2"}
				onPress={onEdit}
			/>
			{hasContent ? <View style={styles.content}>{children}</View> : null}
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: {
		marginTop: -tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
		gap: tokens["space-small"],
	},
}));
