import type { RefObject } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { type ContentOverlayHandle, Text } from "@/tessaline";
import { getStatusLabel } from "@/utils/getStatusLabel";
import { LinkedWorkObjectsActionItem } from "./LinkedWorkObjectsActionItem";
import {
	AllLinkedWorkObjectTypenames,
	LINKED_OBJECT_JOB,
	LINKED_OBJECT_QUOTE,
	type LinkedWorkObject,
	type LinkedWorkObjectRelation,
	LinkedWorkObjectRelations,
	numberOf,
	openLinkedObject,
	workObjectTypeToIcon,
} from "./linkedObjects";
import { messages } from "./messages";

/** The rows of a card, one per type, and the items of the list that opens if a type has several records. */
export function useLinkedWorkObjects(
	objects: readonly LinkedWorkObject[] | LinkedWorkObject,
	overlayRef: RefObject<ContentOverlayHandle | null>,
	relation: LinkedWorkObjectRelation,
) {
	const convertToListItem = useConvertToListItem(overlayRef, relation);
	const allObjects = "__typename" in objects ? [objects] : objects;
	// The service may link kinds of records that this version of the app can't open.
	const openableObjects = allObjects.filter(({ __typename }) =>
		AllLinkedWorkObjectTypenames.includes(__typename),
	);
	const actionItems = AllLinkedWorkObjectTypenames.flatMap((type) => {
		const items = openableObjects.filter(({ __typename }) => __typename === type);
		if (!items.length) return [];
		return (
			<LinkedWorkObjectsActionItem
				key={`${relation}${type}`}
				type={type}
				relation={relation}
				items={items}
				onOpenOverlay={() => overlayRef.current?.open()}
			/>
		);
	});
	return { actionItems, listItems: openableObjects.map(convertToListItem) };
}

function useConvertToListItem(
	overlayRef: RefObject<ContentOverlayHandle | null>,
	relation: LinkedWorkObjectRelation,
) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();

	const describeObject = (object: LinkedWorkObject) => {
		const objectNumber = numberOf(object) ?? "";
		switch (object.__typename) {
			case LINKED_OBJECT_JOB:
				return {
					name: formatMessage(messages.job, { objectNumber }),
					amount: object.total,
					status: object.jobStatus,
				};
			case LINKED_OBJECT_QUOTE:
				return {
					name: formatMessage(messages.quote, { objectNumber }),
					amount: object.amounts?.total,
					status: object.quoteStatus,
				};
			default:
				return { name: formatMessage(messages.request) };
		}
	};

	return (object: LinkedWorkObject): ListItemProps => {
		const { name, amount, status } = describeObject(object);
		const line = [object.title, formatCurrency(amount)].filter(Boolean).join(" | ");
		return {
			id: object.id,
			primaryText: name,
			firstColumn: { iconName: workObjectTypeToIcon(object.__typename) },
			content: line ? { data: line, render: renderLine } : undefined,
			lastColumn:
				relation === LinkedWorkObjectRelations.USED_FOR && status
					? getStatusLabel(status, formatMessage)
					: undefined,
			onPress: () => {
				openLinkedObject(object);
				overlayRef.current?.close();
			},
		};
	};
}

const renderLine = (line: string) => (
	<Text level="textSupporting" variation="subdued">
		{line}
	</Text>
);
