import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { RefreshControl, ScrollView } from "react-native";
import {
	LoadAndError,
	type LoadAndErrorProps,
	LocalErrorProvider,
} from "@/components/LoadAndError";
import { NoteList, ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { QuoteViewTabScreenName } from "@/navigation/routes";
import { useReportScrolled } from "@/tessaline";
import type { Quote } from "../../hooks";
import { QuoteHeader, quoteIcon, useKnownQuoteTitle } from "./components/QuoteHeader";
import { QuoteTab } from "./components/QuoteTab";
import { FirstQuoteOverlay } from "./FirstQuoteOverlay";
import { messages } from "./messages";

interface QuoteViewProps {
	quoteId: string;
	/** None until it is loaded. */
	quote: Quote | undefined;
	/** The tab to open on. */
	screen?: QuoteViewTabScreenName;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	refetch: () => Promise<unknown>;
	notePermissions: { readNotes: boolean; writeNotes: boolean };
	showSampleResendOverlay?: boolean;
	/** It is the first one of the business, and nobody has been congratulated yet. */
	isFirstQuote: boolean;
	onFirstQuoteShown: () => void;
	onDiscoverPayments: () => void;
	tabNavAnimationEnabled: boolean;
	isDeleting: boolean;
}

export function QuoteView({
	quoteId,
	quote,
	loading,
	problem,
	isDeleting,
	...content
}: QuoteViewProps) {
	const [isActing, setIsActing] = useState(false);
	const isBusy = isDeleting || isActing;
	return (
		<LocalErrorProvider>
			<LoadAndError loading={isBusy} {...problem} enableContext />
			{loading ? <QuotePlaceholder quoteId={quoteId} /> : null}
			{quote ? <Content {...content} quote={quote} isBusy={isBusy} onActing={setIsActing} /> : null}
		</LocalErrorProvider>
	);
}

function QuotePlaceholder({ quoteId }: { quoteId: string }) {
	const { formatMessage } = useIntl();
	const title = useKnownQuoteTitle(quoteId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			known={title ? { title, icon: quoteIcon } : undefined}
			titleBars={statusAndTitle}
			bars={titleDatesAndButton}
		/>
	);
}

const statusAndTitle = [
	["35%", 20],
	["80%", 26],
	["40%", 26],
] as const;
const titleDatesAndButton = [
	["45%", 20],
	["50%", 14],
	["60%", 16],
	["100%", 54],
] as const;

type ContentProps = Omit<QuoteViewProps, "loading" | "problem" | "quoteId" | "isDeleting"> & {
	quote: Quote;
	isBusy: boolean;
	onActing: (isActing: boolean) => void;
};

const { QuoteTab: quoteTab, NotesTab: notesTab } = QuoteViewTabScreenName;

function Content({
	quote,
	screen,
	refetch,
	notePermissions: { readNotes, writeNotes },
	showSampleResendOverlay,
	isFirstQuote,
	onFirstQuoteShown,
	onDiscoverPayments,
	tabNavAnimationEnabled,
	isBusy,
	onActing,
}: ContentProps) {
	const { formatMessage } = useIntl();
	const pull = usePullToRefresh(refetch);
	const reportScrolled = useReportScrolled();
	// Whoever comes from signing is sent to the notes, but not everybody has them.
	const first = screen === notesTab && readNotes ? notesTab : quoteTab;
	return (
		<>
			<ScrollView
				{...reportScrolled}
				// Nobody approves a quote that is about to go.
				pointerEvents={isBusy ? "none" : "auto"}
				refreshControl={<RefreshControl {...pull} />}
			>
				<QuoteHeader quote={quote} onActing={onActing} />
				<Tab isInScrollView accent="color-quote" initialRouteName={first}>
					<Tab.Screen
						name={quoteTab}
						options={{
							title: formatMessage(messages.quoteTabTitle),
							tabBarAccessibilityLabel: formatMessage(messages.quoteTabA11yTitle),
							animationEnabled: tabNavAnimationEnabled,
						}}
					>
						{() => (
							<TabScreenContainer>
								<QuoteTab quote={quote} showSampleResendOverlay={showSampleResendOverlay} />
							</TabScreenContainer>
						)}
					</Tab.Screen>
					{readNotes ? (
						<Tab.Screen
							name={notesTab}
							options={{
								title: formatMessage(messages.notesTabTitle),
								tabBarAccessibilityLabel: formatMessage(messages.notesTabA11yTitle),
								animationEnabled: tabNavAnimationEnabled,
							}}
						>
							{() => (
								<TabScreenContainer>
									<QuoteNotes quote={quote} canEditNotes={writeNotes} refetch={refetch} />
								</TabScreenContainer>
							)}
						</Tab.Screen>
					) : null}
				</Tab>
			</ScrollView>
			{isFirstQuote ? (
				<FirstQuoteOverlay
					quote={quote}
					onShown={onFirstQuoteShown}
					onDiscover={onDiscoverPayments}
				/>
			) : null}
		</>
	);
}

interface QuoteNotesProps {
	quote: Quote;
	canEditNotes: boolean;
	refetch: () => unknown;
}

const QuoteNotes = memo(function QuoteNotes({
	quote: { id, quoteNumber, notes },
	canEditNotes,
	refetch,
}: QuoteNotesProps) {
	const { formatMessage } = useIntl();
	return (
		<NoteList
			notes={notes?.nodes}
			notesCount={notes?.totalCount ?? 0}
			writePermissions={canEditNotes}
			emptyStateMessage={formatMessage(messages.emptyNotesList, { number: quoteNumber })}
			objectViewContext={{ id, type: ObjectViewType.Quote }}
			refetch={refetch}
		/>
	);
});
