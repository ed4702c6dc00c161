import { type ComponentType, memo, type ReactNode, useCallback } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { IconContainer } from "@/components/IconContainer";
import { ActionItem, Card, Content, type IconName } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { FieldButton } from "./FieldButton";

export interface ContactFieldsProps<Entry> {
	row: Entry;
	index: number;
	autoFocus?: boolean;
	/** Shows `row` instead of the form's values. */
	useControlledInputs?: boolean;
	onChange?: (row: Entry) => void;
	onPrimaryChange?: (row: Entry) => void;
}

/** What differs between phone numbers and e-mail addresses. */
export interface ContactKind<Entry> {
	icon: IconName;
	/** The fields of one row. */
	Fields: ComponentType<ContactFieldsProps<Entry>>;
	createEntry: () => Entry;
	messages: Record<"add" | "addAnother" | "default" | "additional", MessageDescriptor>;
	testIDs: Record<"add" | "addAnother", string>;
}

export interface ContactListProps<Entry> {
	autoFocus?: boolean;
	/** Whether the screen has the values of a new client, and not the surrounding form. */
	isCreate?: boolean;
	/** For a new client. Called with the whole list after a change. */
	onChange?: (rows: Entry[]) => void;
	/** For a stored client. Called with the new row. */
	onAdditionalFieldAdded?: (rows: Entry[]) => void;
	/** For a stored client. Called with the row to make the default. */
	onPrimaryChange?: (row: Entry) => void;
}

type RowsProps<Entry> = Omit<ContactListProps<Entry>, "isCreate"> & {
	kind: ContactKind<Entry>;
	rows: readonly Entry[];
};

/** A client's phone numbers or e-mail addresses. */
export function ContactList<Entry extends { primary?: boolean }>({
	isCreate = true,
	...props
}: ContactListProps<Entry> & RowsProps<Entry>) {
	return isCreate ? <NewClientRows {...props} /> : <StoredClientRows {...props} />;
}

function NewClientRows<Entry>({ kind, rows, autoFocus = false, onChange }: RowsProps<Entry>) {
	const { formatMessage } = useIntl();
	const latestRef = useLatest({ rows, onChange });
	// Stays the same function, so that typing rerenders only the changed row.
	const changeRow = useCallback((changedIndex: number, changedRow: Entry) => {
		const { rows, onChange } = latestRef.current;
		onChange?.(rows.map((row, index) => (index === changedIndex ? changedRow : row)));
	}, []);
	const addAction = rows.length > 0 ? "addAnother" : "add";
	return (
		<>
			{rows.map((row, index) => (
				<NewClientRow
					key={index}
					kind={kind}
					row={row}
					index={index}
					autoFocus={autoFocus}
					onChange={changeRow}
				/>
			))}
			<IconContainer icon={kind.icon} isIconHidden={rows.length > 0}>
				<FieldButton
					label={formatMessage(kind.messages[addAction])}
					testID={kind.testIDs[addAction]}
					onPress={() => onChange?.([...rows, kind.createEntry()])}
				/>
			</IconContainer>
		</>
	);
}

interface NewClientRowProps<Entry> {
	kind: ContactKind<Entry>;
	row: Entry;
	index: number;
	autoFocus: boolean;
	onChange: (index: number, row: Entry) => void;
}

// `memo` loses the type parameter.
const NewClientRow = memo(function NewClientRow<Entry>({
	kind: { icon, Fields },
	row,
	index,
	autoFocus,
	onChange,
}: NewClientRowProps<Entry>) {
	return (
		<IconContainer icon={icon}>
			<Fields
				row={row}
				index={index}
				autoFocus={autoFocus}
				useControlledInputs
				onChange={(changedRow) => onChange(index, changedRow)}
			/>
		</IconContainer>
	);
}) as <Entry>(props: NewClientRowProps<Entry>) => ReactNode;

function StoredClientRows<Entry extends { primary?: boolean }>({
	kind: { Fields, createEntry, messages },
	rows,
	autoFocus = false,
	onAdditionalFieldAdded,
	onPrimaryChange,
}: RowsProps<Entry>) {
	const { formatMessage } = useIntl();
	return (
		<>
			{rows.map((row, index) => (
				<Card key={index}>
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
					onPress: () => onAdditionalFieldAdded?.([createEntry()]),
				}}
			/>
		</>
	);
}

/** The title above has its own padding. */
const belowTitle = { container: { paddingTop: 0 } };
