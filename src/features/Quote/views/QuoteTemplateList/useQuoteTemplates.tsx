import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import type { ListItemProps } from "@/components/List";
import { GET_QUOTE_TEMPLATES } from "@/graphql/documents/newWork";
import { open, type ParamsOf, QUOTE_CREATE_ROUTE } from "@/navigation/routes";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { Text } from "@/tessaline";
import { recordCreateQuote } from "./recordCreateQuote";

const renderName = (name: string) => (
	<Text emphasis="strong" maxLines="small">
		{name}
	</Text>
);

/** The business's templates as rows. Each opens a new quote based on it. */
export function useQuoteTemplates(routeParams: ParamsOf<"QuoteTemplateList">) {
	const { data, loading, error, refetch } = useQuery(GET_QUOTE_TEMPLATES, {
		fetchPolicy: "cache-and-network",
	});
	useRefetchOnConnection(refetch);
	const nodes = data?.quoteTemplates.nodes;
	const templates = useMemo(
		() =>
			(nodes ?? []).map(
				({ id, name }): ListItemProps => ({
					id,
					primaryText: "",
					content: { data: name, render: renderName },
					onPress() {
						recordCreateQuote("Quote Create Modal Template Chosen");
						open(QUOTE_CREATE_ROUTE, { ...routeParams, templateId: id });
					},
				}),
			),
		[nodes, routeParams],
	);
	return { templates, hasLoaded: Boolean(nodes), loading, error, refetch };
}
