import { View } from "react-native";
import { LimitedItemsList } from "@/components/LimitedItemsList";
import { ActionItem, buildThemedStyles, Card, Heading, keepFocusProps, Text } from "@/tessaline";
import type { RecipientObservabilityLabel } from "./RecipientInput";

export interface RecipientOption {
	id: string;
	recipient: string;
	name: string;
	/** The person's role, and their number or address. */
	details: readonly (string | null | undefined)[];
}

interface RecipientOptionsProps {
	header: string;
	accessibilityLabel: string;
	accessibilityHint: string;
	options: readonly RecipientOption[];
	observabilityLabel: RecipientObservabilityLabel;
	onPress: (option: RecipientOption) => void;
}

/** Known contacts for the field above. A press keeps the focus in the field. */
export function RecipientOptions({
	header,
	accessibilityLabel,
	accessibilityHint,
	options,
	observabilityLabel,
	onPress,
}: RecipientOptionsProps) {
	const styles = useStyles();
	return (
		<View
			{...keepFocusProps}
			accessibilityLabel={accessibilityLabel}
			accessibilityHint={accessibilityHint}
		>
			<Card>
				<View style={styles.header}>
					<Heading level="subHeading" variation="subdued">
						{header}
					</Heading>
				</View>
				<LimitedItemsList
					items={options}
					maxItems={Number.POSITIVE_INFINITY}
					keyExtractor={({ id }) => id}
					renderItem={(option) => (
						<ActionItem
							icon="person"
							title={option.name}
							actionIcon="add"
							onPress={() => onPress(option)}
							observability-label={observabilityLabel}
						>
							{option.details.map((detail) =>
								detail ? (
									<Text key={detail} variation="subdued" maxLines="single">
										{detail}
									</Text>
								) : null,
							)}
						</ActionItem>
					)}
				/>
			</Card>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-base"] },
}));
