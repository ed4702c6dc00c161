import { useCallback, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { usePickAndReturn } from "@/components/ClientAndPropertyActionItems";
import { useModalHeader } from "@/components/NavigationHeader";
import { useEmptyContent } from "@/components/SearchableList";
import { getStatusForWorkList, SearchableWorkList } from "@/features/WorkList";
import { open, type ParamsOf, PROPERTY_UPSERT_ROUTE, useParams } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";
import { useConvertedPropertiesToListItems } from "./useConvertedPropertiesToListItems";
import { usePropertySearch } from "./usePropertySearch";

/** Picks one of the client's properties for a form, or creates one. */
export function PropertySearchLoader() {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const params: Partial<ParamsOf<"PropertySearch">> = useParams("PropertySearch");
	const { clientId = "" } = params;
	const pickProperty = usePickAndReturn(params);

	const title = formatMessage(messages.PropertySearch);
	const addLabel = formatMessage(messages.NewPropertyA11y);
	const canAddProperty = can("editClients");
	const openNewProperty = useCallback(
		() =>
			open(PROPERTY_UPSERT_ROUTE, {
				clientId,
				onSubmitSuccess: ({ client }) => pickProperty(client?.clientProperties.nodes[0]?.id ?? ""),
			}),
		[clientId, pickProperty],
	);
	const overrides = useMemo(
		() => ({
			title,
			headerRight: () =>
				canAddProperty ? (
					<IconButton
						name="plus2"
						color="green"
						accessibilityLabel={addLabel}
						onPress={openNewProperty}
					/>
				) : null,
		}),
		[title, addLabel, canAddProperty, openNewProperty],
	);
	useModalHeader({ overrides });

	const deviceIsOnline = useIsDeviceOnline();
	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState("");
	const { data, loading, error, refetch } = usePropertySearch({ searchTerm, clientId });
	const items = useConvertedPropertiesToListItems({
		properties: data?.properties.nodes,
		handleOnPress: pickProperty,
	});
	const emptyContent = useEmptyContent({
		deviceIsOnline,
		error: Boolean(error),
		searchTerm,
		searchObject: "properties",
	});
	return (
		<SearchableWorkList
			deviceIsOnline={deviceIsOnline}
			status={getStatusForWorkList(loading, error)}
			items={items}
			refetch={refetch}
			inputValue={inputValue}
			handleChange={setInputValue}
			searchTerm={searchTerm}
			performSearch={setSearchTerm}
			workListLabel={formatMessage(messages.workListLabel)}
			emptyContent={emptyContent}
		/>
	);
}
