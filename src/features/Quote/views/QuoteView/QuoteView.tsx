import { useIntl } from "react-intl";
import { ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordNotes, RecordTabs, RecordView } from "@/components/RecordView";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { QuoteViewTabScreenName } from "@/navigation/routes";
import type { Quote } from "../../hooks";
import { QuoteHeader, quoteIcon, useCachedQuoteTitle } from "./components/QuoteHeader";
import { QuoteTab } from "./components/QuoteTab";
import { messages } from "./messages";

interface QuoteViewProps {
	quoteId: string;
	view: RecordScreen<Quote>;
	/** The tab to open on. */
	screen?: QuoteViewTabScreenName;
	notePermissions: { readNotes: boolean; writeNotes: boolean };
	showSampleResendOverlay?: boolean;
}

export function QuoteView({
	quoteId,
	view,
	screen,
	notePermissions: { readNotes, writeNotes },
	showSampleResendOverlay,
}: QuoteViewProps) {
	const { formatMessage } = useIntl();
	return (
		<RecordView
			view={view}
			status={view.record?.quoteStatus}
			placeholder={<QuotePlaceholder quoteId={quoteId} />}
		>
			{(quote) => (
				<>
					<QuoteHeader quote={quote} />
					<RecordTabs
						accent="color-quote"
						screen={screen}
						tabs={[
							{
								name: QuoteViewTabScreenName.QuoteTab,
								title: formatMessage(messages.quoteTabTitle),
								accessibilityLabel: formatMessage(messages.quoteTabA11yTitle),
								content: (
									<QuoteTab quote={quote} showSampleResendOverlay={showSampleResendOverlay} />
								),
							},
							readNotes && {
								name: QuoteViewTabScreenName.NotesTab,
								title: formatMessage(messages.notesTabTitle),
								accessibilityLabel: formatMessage(messages.notesTabA11yTitle),
								content: (
									<RecordNotes
										type={ObjectViewType.Quote}
										id={quote.id}
										notes={quote.notes}
										writePermissions={writeNotes}
										emptyStateMessage={formatMessage(messages.emptyNotesList, {
											number: quote.quoteNumber,
										})}
										refetch={view.refetch}
									/>
								),
							},
						]}
					/>
				</>
			)}
		</RecordView>
	);
}

/** The width and height of grey bars in the places of the status and the client's name. */
const placeholderTitleBars = [
	["35%", 20],
	["80%", 26],
	["40%", 26],
] as const;
/** The same for the quote's title, its dates and the first button. */
const placeholderBars = [
	["45%", 20],
	["50%", 14],
	["60%", 16],
	["100%", 54],
] as const;

function QuotePlaceholder({ quoteId }: { quoteId: string }) {
	const { formatMessage } = useIntl();
	const title = useCachedQuoteTitle(quoteId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			cachedHeader={title ? { title, icon: quoteIcon } : undefined}
			titleBars={placeholderTitleBars}
			bars={placeholderBars}
		/>
	);
}
