import type { Industry } from "@/graphql/enums";
import { buildThemedStyles, PressableRow, Text } from "@/tessaline";
import { getIndustryByValue } from "../../utils/industries";
import { useIndustrySelection } from "./IndustrySelection";

export function IndustryOption({ industry }: { industry: Industry }) {
	const { setSelectedOption, selectedIndustry } = useIndustrySelection();
	const styles = useStyles();
	const option = getIndustryByValue(industry);
	const isSelected = option.value === selectedIndustry?.value;
	return (
		<PressableRow
			accessibilityLabel={option.label}
			accessibilityState={{ selected: isSelected }}
			onPress={() => setSelectedOption(option)}
			style={styles.row}
		>
			<Text emphasis={isSelected ? "strong" : undefined} selectable={false}>
				{option.label}
			</Text>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { justifyContent: "center", minHeight: 44, paddingVertical: tokens["space-small"] },
}));
