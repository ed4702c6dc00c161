import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { type ClientCreateState, InlineClientCreate, type UpdateClient } from "@/features/Client";
import { SelectClientAndProperty, useIsSelectionLoading } from "@/modules/SelectClientAndProperty";
import { useAuthorize } from "@/providers/Authorization";
import type { FormScrollView } from "@/tessaline";
import { useWatchQuote } from "../formState";
import { messages } from "../messages";
import { useAnalytics } from "../useAnalytics";

export interface ClientBlockProps {
	clientState: ClientCreateState;
	clientUpdate: UpdateClient;
	scrollViewRef: RefObject<FormScrollView | null>;
}

/** Selects an existing client, or takes the details of a new one. */
export function ClientBlock({ clientState, clientUpdate, scrollViewRef }: ClientBlockProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { logClientSelectPress, logClientSelected } = useAnalytics();
	const isSelectionLoading = useIsSelectionLoading("selectedClient");
	const [selectedClient] = useWatchQuote({ name: ["selectedClient"] });
	const showsInlineForm = can("createClients") && !selectedClient && !isSelectionLoading;
	return (
		<ContentSection
			title={formatMessage(messages.serviceForSectionTitle)}
			includeTopSpacing={false}
		>
			{showsInlineForm ? (
				<InlineClientCreate
					state={clientState}
					update={clientUpdate}
					scrollViewRef={scrollViewRef}
					onClientEditPressCallback={logClientSelectPress}
					onClientSelectedCallback={logClientSelected}
				/>
			) : (
				<SelectClientAndProperty
					clientRequired
					propertyRequired
					onClientEditPressCallback={logClientSelectPress}
					onClientSelectedCallback={logClientSelected}
				/>
			)}
		</ContentSection>
	);
}
