import type { TypedDocumentNode } from "@apollo/client";
import type { MessageDescriptor } from "react-intl";
import type { Shape } from "@/components/Picture";
import { INVOICE_COUNT_QUERY, QUOTES_COUNT_QUERY } from "@/graphql/documents/counts";
import { Industry } from "@/graphql/enums";
import { INVOICE_CREATE_ROUTE, QUOTE_CREATE_ROUTE } from "@/navigation/routes";
import { messages } from "./messages";
import { invoicePicture, quotePicture } from "./pictures";

export interface CoreActionContent {
	name: string;
	route: typeof QUOTE_CREATE_ROUTE | typeof INVOICE_CREATE_ROUTE;
	heading: MessageDescriptor;
	ctaLabel: MessageDescriptor;
	picture: readonly Shape[];
	activeAction: (account: { industry?: string | null }) => boolean;
	/** How many the business has already created. */
	count: {
		query: TypedDocumentNode<
			{ quotes?: { totalCount: number } | null; invoices?: { totalCount: number } | null },
			Record<string, never>
		>;
		connection: "quotes" | "invoices";
	};
}

/** Industries that agree on a price before the work. */
const quotingIndustries: readonly string[] = [
	Industry.ARBORIST_TREE_CARE,
	Industry.CONSTRUCTION_CONTRACTING,
	Industry.ELECTRICAL_CONTRACTOR,
	Industry.FLOORING_SERVICE,
	Industry.HVAC,
	Industry.HANDYMAN,
	Industry.LANDSCAPING_CONTRACTOR,
	Industry.PAINTING,
	Industry.PRESSURE_WASHING_SERVICE,
	Industry.RENOVATIONS,
	Industry.ROOFING_SERVICE,
	Industry.OTHER,
];

/** The first that applies is offered. */
export const prioritizedCoreActions: readonly CoreActionContent[] = [
	{
		name: "Quote Core Action",
		route: QUOTE_CREATE_ROUTE,
		heading: messages.quoteCoreActionHeading,
		ctaLabel: messages.quoteCoreActionCtaLabel,
		picture: quotePicture,
		activeAction: ({ industry }) => Boolean(industry && quotingIndustries.includes(industry)),
		count: { query: QUOTES_COUNT_QUERY, connection: "quotes" },
	},
	{
		name: "Invoice Core Action",
		route: INVOICE_CREATE_ROUTE,
		heading: messages.invoiceCoreActionHeading,
		ctaLabel: messages.invoiceCoreActionCtaLabel,
		picture: invoicePicture,
		activeAction: () => true,
		count: { query: INVOICE_COUNT_QUERY, connection: "invoices" },
	},
];
