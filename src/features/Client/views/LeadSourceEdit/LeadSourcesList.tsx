import { type RefObject, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import type { ListItemProps } from "@/components/List";
import { ErrorBanner } from "@/components/LoadAndError";
import { SearchableList } from "@/components/SearchableList";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { commonMessages } from "@/intl";
import { Button, type ContentOverlayHandle, tokens } from "@/tessaline";
import { toSearchableText } from "@/utils/format";
import { messages } from "./messages";
import type { LeadSource, useLeadSourcesQuery } from "./useLeadSourcesQuery";

interface LeadSourcesListProps extends ReturnType<typeof useLeadSourcesQuery> {
	/** The form for a new source. */
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	onSelect: (leadSource: LeadSource) => void;
}

export function LeadSourcesList({
	leadSources,
	contentOverlayRef,
	refetchLeadSources,
	loading,
	error,
	onSelect,
}: LeadSourcesListProps) {
	const { formatMessage } = useIntl();
	const [inputValue, setInputValue] = useState("");
	const [searchString, setSearchString] = useState("");
	const pull = usePullToRefresh(refetchLeadSources);
	const items = useMemo(() => {
		const searchedText = toSearchableText(searchString);
		return leadSources
			.filter(({ label }) => toSearchableText(label).includes(searchedText))
			.map(
				(source): ListItemProps => ({
					id: source.id,
					primaryText: source.label,
					onPress: () => onSelect(source),
				}),
			);
	}, [leadSources, searchString, onSelect]);
	const listLabel = formatMessage(messages.a11yLabel);

	function getEmptyContent() {
		if (loading || error) return { description: "" };
		return {
			description: searchString
				? formatMessage(messages.noResults, { searchString })
				: formatMessage(messages.noQueryResults),
		};
	}

	return (
		<>
			<ErrorBanner
				error={error ? { message: formatMessage(commonMessages.defaultError) } : undefined}
				onRetry={refetchLeadSources}
			/>
			<SearchableList
				search={{
					searchTerm: searchString,
					placeholder: formatMessage(messages.searchPlaceholder),
					value: inputValue,
					onChange: setInputValue,
					onDebouncedChange: setSearchString,
					prefix: { icon: "search" },
				}}
				actionButton={
					<View style={styles.aboveRows}>
						<Button
							label={formatMessage(messages.createNewLeadSource)}
							type="secondary"
							icon="plus2"
							onPress={() => contentOverlayRef.current?.open()}
						/>
					</View>
				}
				list={{
					accessibilityLabel: listLabel,
					items,
					loading,
					emptyContent: getEmptyContent(),
					...pull,
				}}
			/>
		</>
	);
}

const styles = StyleSheet.create({ aboveRows: { paddingBottom: tokens["space-small"] } });
