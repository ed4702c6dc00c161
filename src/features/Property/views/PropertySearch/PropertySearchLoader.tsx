import { useNavigation } from "@react-navigation/native";
import { useCallback, useLayoutEffect, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { usePickAndReturn } from "@/components/ClientAndPropertyActionItems";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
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
	const navigation = useNavigation();
	const params: Partial<ParamsOf<"PropertySearch">> = useParams("PropertySearch");
	const { clientId = "" } = params;
	const pick = usePickAndReturn(params);

	const title = formatMessage(messages.PropertySearch);
	const label = formatMessage(messages.NewPropertyA11y);
	const mayAdd = can("editClients");
	const add = useCallback(
		() =>
			open(PROPERTY_UPSERT_ROUTE, {
				clientId,
				onSubmitSuccess: ({ client }) => pick(client?.clientProperties.nodes[0]?.id ?? ""),
			}),
		[clientId, pick],
	);
	const overrides = useMemo(
		() => ({
			title,
			headerRight: () =>
				mayAdd ? (
					<IconButton name="plus2" color="green" accessibilityLabel={label} onPress={add} />
				) : null,
		}),
		[title, label, mayAdd, add],
	);
	const header = useBuildModalHeaderOptions({ overrides });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);

	const deviceIsOnline = useIsDeviceOnline();
	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState("");
	const { data, loading, error, refetch } = usePropertySearch({ searchTerm, clientId });
	return (
		<SearchableWorkList
			deviceIsOnline={deviceIsOnline}
			status={getStatusForWorkList(loading, error)}
			items={useConvertedPropertiesToListItems({
				properties: data?.properties.nodes,
				handleOnPress: pick,
			})}
			refetch={refetch}
			inputValue={inputValue}
			handleChange={setInputValue}
			searchTerm={searchTerm}
			performSearch={setSearchTerm}
			workListLabel={formatMessage(messages.workListLabel)}
			emptyContent={useEmptyContent({
				deviceIsOnline,
				error: Boolean(error),
				searchTerm,
				searchObject: "properties",
			})}
		/>
	);
}
