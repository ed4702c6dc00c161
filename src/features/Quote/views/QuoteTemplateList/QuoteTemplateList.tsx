import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { List, type ListItemProps } from "@/components/List";
import { open, type ParamsOf, QUOTE_CREATE_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";
import { recordCreateQuote } from "./recordCreateQuote";

interface QuoteTemplateListProps {
	loading: boolean;
	templates: ListItemProps[];
	routeParams: ParamsOf<"QuoteTemplateList">;
}

export function QuoteTemplateList({ loading, templates, routeParams }: QuoteTemplateListProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const title = formatMessage(messages.templateListTitle);
	const marginBottom = useSystemBarPadding();

	function createQuoteWithoutTemplate() {
		recordCreateQuote("Quote Create Modal");
		open(QUOTE_CREATE_ROUTE, { ...routeParams });
	}

	return (
		<View style={styles.screen}>
			<List
				items={templates}
				listHeader={{ listHeaderText: title, accessibilityLabel: title }}
				loading={loading}
			/>
			<View style={[styles.button, { marginBottom }]}>
				<Button
					label={formatMessage(messages.createNewQuoteButton)}
					onPress={createQuoteWithoutTemplate}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	button: { padding: tokens["space-base"], backgroundColor: tokens["color-surface"] },
}));
