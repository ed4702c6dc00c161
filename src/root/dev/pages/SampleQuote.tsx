import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { open, QUOTE_VIEW_ROUTE } from "@/navigation/routes";
import { Button, Content } from "@/tessaline";
import type { NewestQuoteQuery, NewestQuoteQueryVariables } from "./SampleQuote.generated";

const NEWEST_QUOTE: TypedDocumentNode<NewestQuoteQuery, NewestQuoteQueryVariables> = gql`
	query NewestQuote {
		quotes(first: 1) {
			nodes {
				id
			}
		}
	}
`;

/** What follows on a sample quote, which nothing opens yet. */
export default function SampleQuote({ onClose }: { onClose: () => void }) {
	const quote = useQuery(NEWEST_QUOTE).data?.quotes.nodes[0];
	const show = () => {
		if (!quote) return;
		onClose();
		open(QUOTE_VIEW_ROUTE, { quoteId: quote.id, showSampleResendOverlay: true });
	};
	return (
		<Content>
			<Button label="See what your clients see" onPress={show} />
		</Content>
	);
}
