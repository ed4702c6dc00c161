import { type ComponentType, memo, useCallback } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { IconContainer } from "@/components/IconContainer";
import { ActionItem, Card, Content, type IconName } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { FieldButton } from "./FieldButton";

/** A row of the form's field array. */
type Listed<Entry> = Entry & { fieldArrayId?: string; primary?: boolean };

export interface ContactFieldsProps<Entry> {
	row: Listed<Entry>;
	index: number;
	autoFocus?: boolean;
	/** Shows `row` instead of the form's values. */
	useControlledInputs?: boolean;
	onChange?: (row: Entry) => void;
	onPrimaryChange?: (row: Entry) => void;
}

export interface ContactListProps<Entry> {
	autoFocus?: boolean;
	isCreate?: boolean;
	/** For a new client. Called with the whole list after a change. */
	onChange?: (rows: Entry[]) => void;
	/** For a stored client. Called with the new row. */
	onAdditionalFieldAdded?: (rows: Entry[]) => void;
	/** Called with the row to make the default. */
	onPrimaryChange?: (row: Entry) => void;
}

interface ContactKind<Entry> {
	icon: IconName;
	Fields: ComponentType<ContactFieldsProps<Entry>>;
	create: () => Entry;
	messages: Record<"add" | "addAnother" | "default" | "additional", MessageDescriptor>;
	/** The add button's test ids: for an empty list, and for one with rows. */
	testIDs: readonly [string, string];
}

/** The title above has its own padding. */
const belowTitle = { container: { paddingTop: 0 } };

/** A client's phone numbers or e-mail addresses. */
export function createContactList<Entry>({
	icon,
	Fields,
	create,
	messages,
	testIDs,
}: ContactKind<Entry>) {
	const NewRow = memo(function NewRow({
		onChange,
		...props
	}: Omit<ContactFieldsProps<Entry>, "onChange"> & {
		onChange: (index: number, row: Entry) => void;
	}) {
		return (
			<IconContainer icon={icon}>
				<Fields {...props} useControlledInputs onChange={(row) => onChange(props.index, row)} />
			</IconContainer>
		);
	});

	return memo(function ContactList({
		rows,
		autoFocus = false,
		isCreate = true,
		onChange,
		onAdditionalFieldAdded,
		onPrimaryChange,
	}: ContactListProps<Entry> & { rows: readonly Listed<Entry>[] }) {
		const { formatMessage } = useIntl();
		const latestRef = useLatest({ rows, onChange });
		const changeRow = useCallback((index: number, changedRow: Entry) => {
			const { rows, onChange } = latestRef.current;
			onChange?.(rows.map((row, at) => (at === index ? changedRow : row)));
		}, []);

		if (isCreate) {
			const addButton = (
				<FieldButton
					label={formatMessage(rows.length ? messages.addAnother : messages.add)}
					testID={testIDs[rows.length ? 1 : 0]}
					onPress={() => onChange?.([...rows, create()])}
				/>
			);
			return (
				<>
					{rows.map((row, index) => (
						<NewRow
							key={index}
							row={row}
							index={index}
							autoFocus={autoFocus}
							onChange={changeRow}
						/>
					))}
					<IconContainer icon={icon} isIconHidden={rows.length > 0}>
						{addButton}
					</IconContainer>
				</>
			);
		}
		return (
			<>
				{rows.map((row, index) => (
					<Card key={row.fieldArrayId ?? index}>
						<ActionItem
							title={formatMessage(row.primary ? messages.default : messages.additional)}
							icon={row.primary ? "starFill" : undefined}
							iconColor="yellow"
							actionIcon="link"
						/>
						<Content UNSAFE_style={belowTitle}>
							<Fields
								row={row}
								index={index}
								autoFocus={autoFocus}
								onPrimaryChange={onPrimaryChange}
							/>
						</Content>
					</Card>
				))}
				<Card
					header={{
						title: formatMessage(messages.additional),
						actionItem: { iconName: "plus2" },
						onPress: () => onAdditionalFieldAdded?.([create()]),
					}}
				/>
			</>
		);
	});
}
