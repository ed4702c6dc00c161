import { type RefObject, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { List, type ListItemProps } from "@/components/List";
import { ActionItemGroup, ContentOverlay, type ContentOverlayHandle } from "@/tessaline";
import { type LinkedWorkObject, LinkedWorkObjectRelations } from "./linkedObjects";
import { messages } from "./messages";
import { useLinkedWorkObjects } from "./useLinkedWorkObjects";

export const CREATED_FROM_LIST_TESTID = "createdFromOverlayList";
export const USED_FOR_LIST_TESTID = "usedForOverlayList";

interface LinkedWorkObjectsProps {
	createdFrom?: readonly LinkedWorkObject[];
	usedFor?: readonly LinkedWorkObject[];
}

const noObjects: readonly never[] = [];

/** The records that a record was made from, and those that were made from it. */
export function LinkedWorkObjects({
	createdFrom = noObjects,
	usedFor = noObjects,
}: LinkedWorkObjectsProps) {
	const { formatMessage } = useIntl();
	const sourcesRef = useRef<ContentOverlayHandle>(null);
	const resultsRef = useRef<ContentOverlayHandle>(null);
	const sourceRows = useLinkedWorkObjects(
		createdFrom,
		sourcesRef,
		LinkedWorkObjectRelations.CREATED_FROM,
	);
	const resultRows = useLinkedWorkObjects(usedFor, resultsRef, LinkedWorkObjectRelations.USED_FOR);
	if (!createdFrom.length && !usedFor.length) return null;
	return (
		<>
			{createdFrom.length > 1 ? (
				<Overlay
					overlayRef={sourcesRef}
					title={formatMessage(messages.createdFromTitle)}
					items={sourceRows.listItems}
					testID={CREATED_FROM_LIST_TESTID}
				/>
			) : null}
			{usedFor.length > 1 ? (
				<Overlay
					overlayRef={resultsRef}
					title={formatMessage(messages.usedForTitle)}
					items={resultRows.listItems}
					testID={USED_FOR_LIST_TESTID}
				/>
			) : null}
			<ActionItemGroup>{[...sourceRows.actionItems, ...resultRows.actionItems]}</ActionItemGroup>
		</>
	);
}

interface OverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	title: string;
	items: ListItemProps[];
	testID: string;
}

const Overlay = ({ overlayRef, title, items, testID }: OverlayProps) => (
	<ContentOverlay ref={overlayRef} title={title} adjustToContentHeight>
		<View testID={testID}>
			<List items={items} scrollEnabled={false} />
		</View>
	</ContentOverlay>
);
