import { skip } from "rxjs";
import { updateCacheAfterFormSave } from "@/graphql/cache";
import { JOB_FORM_SERIALIZATION_KEY } from "@/graphql/offline/objectTypes";
import type { RetryableApolloClient } from "@/graphql/offline/RetryableApolloClient";
import {
	type FileUploadManager,
	findFile,
	isUploadOnlyInMemory,
	type UploadEvent,
	whenCopied,
} from "@/providers/FileUpload/uploadManager";
import { cancelWrite } from "@/providers/LocalCache";
import { type FormSubmitError, StatusCode } from "@/tessaline";
import { JOB_FORM_SUBMISSION_RETRIED } from "@/utils/analytics";
import { recordError, recordErrorLog, recordLog } from "@/utils/logging";
import { isDeviceOnline, online, outcomeOf, restWanted } from "@/utils/network";
import { pause } from "@/utils/pause";
import { isSameOwner, type Owner } from "@/utils/storage";
import type { FormValues } from "./answers";
import { partAnswers } from "./changes";
import { createStatusReader, photosOf, uploadsOf, withoutPhoto, withRemovals } from "./photos";
import { recordInteraction, recordJobFormSubmissionFailed, recordSubmission } from "./recordings";
import { ChangedMeanwhile, Gone, readRefusal, sendForm, toFormError } from "./sendForm";
import { draftKeyOf, forgetSpentDraft } from "./spentDrafts";
import type { SubmissionList } from "./submissionList";
import {
	loadQueuedSubmissions,
	removeQueuedSubmission,
	saveQueuedSubmission,
} from "./submissionStorage";
import type {
	ChangedAnswer,
	QueuedSubmission,
	SavedSubmission,
	SubmissionOutcome,
	SubmissionRequest,
} from "./types";

/** How long a screen waits for the service's answer. */
const PATIENCE = 5000;
/** How many attempts to send a form are made in a row. */
const ATTEMPTS = 5;
const FIRST_PAUSE = 1000;
/** The pause before a form is sent again, if none of these attempts has reached the service. */
const LONG_PAUSE = 60_000;

interface Screen {
	resolve: (outcome: SubmissionOutcome) => void;
	reject: (error: FormSubmitError) => void;
}

const random = () => Math.random().toString(36).slice(2, 9);

/** Whether the service couldn't be reached or is temporarily unavailable. */
const foundNoWay = (error: unknown) => ["unsent", "unclear"].includes(outcomeOf(error));

interface Options {
	list: SubmissionList;
	client: RetryableApolloClient;
	uploads: FileUploadManager;
}

/**
 * Sends filled-in forms one after another, each once its photos are uploaded. A form is stored on the phone until the
 * service has answered. After a sign-in, the list holds that user's forms.
 *
 * | variable              | set by                        | cleared by                     | always holds                                  |
 * | --------------------- | ----------------------------- | ------------------------------ | --------------------------------------------- |
 * | `owner`               | a sign-in                     | a logout                       | the user whose forms the list holds           |
 * | an entry of the list  | `submitWithQueue`, a sign-in  | the answer, a newer save       | per form, at most one waits and one is sent   |
 * | `postponed`           | attempts without an answer    | `LONG_PAUSE`, a reconnection   | other forms are sent first                    |
 * | `attempt` of an entry | right before it is sent       | the answer                     | the service may have received it              |
 * | `changed` of an entry | a colleague's other answer    | the author's choice            | the form isn't sent until then                |
 * | `unsaved`             | a full phone                  | the next successful save       | the previous save is still stored             |
 * | `screens`             | `submitWithQueue`             | the outcome, or `PATIENCE`     | a screen is waiting with a busy button        |
 */
export function runSubmissions({ list, client, uploads }: Options) {
	let owner: Owner | undefined;
	let isSending = false;
	const held = new Set<string>();
	const postponed = new Set<string>();
	let goingOn: ReturnType<typeof setTimeout> | undefined;
	const screens = new Map<string, Screen>();

	const find = (id: string) => list.get().find((one) => one.id === id);
	const drop = (id: string) => list.set(list.get().filter((one) => one.id !== id));

	/** Resolves when the change is stored, or if there is no space. */
	async function change(id: string, changes: Partial<QueuedSubmission>): Promise<void> {
		const updatedAt = new Date().toISOString();
		list.set(list.get().map((one) => (one.id === id ? { ...one, ...changes, updatedAt } : one)));
		const changed = find(id);
		if (changed) await save(changed);
	}

	const unsaved = new Set<string>();
	/** Stores a save. A phone that was full may have space by now. */
	async function save(submission: QueuedSubmission): Promise<void> {
		if (!(await saveQueuedSubmission(submission))) return;
		if (older.has(submission.id)) forgetOlder(submission);
		if (unsaved.delete(submission.id)) review();
	}

	/** Whether parts of the save would be lost if the app ended now. */
	const isOnlyInMemory = ({ id, request }: QueuedSubmission): boolean =>
		unsaved.has(id) ||
		photosOf(request.variables.values).some(({ uuid }) => isUploadOnlyInMemory(uploads, uuid));

	/** Earlier stored saves of the same form. They are kept until the new answers are stored or sent. */
	const older = new Map<string, readonly string[]>();
	const withOlder = (id: string) => [id, ...(older.get(id) ?? [])];
	function forgetOlder(submission: QueuedSubmission): void {
		forgetSpentDraft(submission);
		for (const id of older.get(submission.id) ?? []) void removeQueuedSubmission(id);
		older.delete(submission.id);
	}

	/** Updates the status of all saves after a photo has changed, and sends those that are ready. */
	function review(): void {
		const statusOf = createStatusReader(uploads);
		for (const one of list.get()) {
			const changes = { status: statusOf(one), isOnlyInMemory: isOnlyInMemory(one) };
			if (changes.status !== one.status || changes.isOnlyInMemory !== Boolean(one.isOnlyInMemory))
				void change(one.id, changes);
		}
		void sendAll();
	}

	async function sendAll(): Promise<void> {
		if (isSending) return;
		isSending = true;
		const isNext = ({ id, status }: QueuedSubmission) =>
			status === "ready_for_submission" && !held.has(id) && !postponed.has(id);
		const next = () => (owner && isDeviceOnline() ? list.get().find(isNext) : undefined);
		// An unexpected error must not keep the other forms on the phone.
		for (let one = next(); one; one = next()) await send(one).catch(recordError);
		isSending = false;
	}

	async function send({ id, owner: author }: QueuedSubmission): Promise<void> {
		void change(id, { status: "submitting" });
		for (let attempt = 1; ; attempt++) {
			// The user may have removed a photo meanwhile.
			const submission = find(id);
			if (!submission || !isSameOwner(author, owner)) return;
			let saved: SavedSubmission;
			try {
				saved = await submit(submission);
			} catch (error) {
				// The save stays on the phone for its author.
				if (!isSameOwner(author, owner) || !find(id)) return;
				if (error instanceof ChangedMeanwhile)
					return change(id, { status: "asking", changed: error.answers });
				const reasons = readRefusal(error);
				if (error instanceof Gone && !screens.has(id))
					return displace(submission, submission.request.variables.values, reasons);
				noteAnswer(id, error);
				if (reasons) return fail(id, reasons);
				if (!isDeviceOnline()) return change(id, { status: "ready_for_submission" });
				if (attempt === ATTEMPTS) return foundNoWay(error) ? postpone(id) : fail(id, []);
				await pause(Math.max(FIRST_PAUSE * 3 ** (attempt - 1), restWanted(error)));
				continue;
			}
			return arrive(submission, saved);
		}
	}

	/** Stores that the service has answered, so it isn't processing the form any more. */
	function noteAnswer(id: string, error: unknown): void {
		const attempt = find(id)?.attempt;
		const isAnswered = outcomeOf(error) !== "unclear";
		if (attempt && isAnswered) void change(id, { attempt: { ...attempt, isAnswered } });
	}

	const submit = ({ id, owner: author, request, attempt }: QueuedSubmission) =>
		sendForm({
			client,
			uploads,
			variables: request.variables,
			attempt,
			onSend: (sent) => change(id, { attempt: sent }),
			context: {
				owner: author,
				serializationKey: JOB_FORM_SERIALIZATION_KEY,
				repeatsItself: true,
			},
		});

	/** Removes the photos first. If the app ends in between, the stored save tells the next start to remove the rest. */
	function forget({ id, request }: QueuedSubmission): Promise<unknown> {
		for (const { uuid } of photosOf(request.variables.values))
			uploads.send({ type: "REMOVE_FILE", uploadId: uuid });
		return Promise.all(withOlder(id).map(removeQueuedSubmission));
	}

	function arrive(arrived: QueuedSubmission, submission: SavedSubmission): void {
		const { id, request } = arrived;
		const { visitId } = request.variables;
		recordLog("Form submission arrived", { submissionId: id, formId: request.formId, visitId });
		recordSubmission(sendingOf(arrived), submission.id, request.report);
		try {
			updateCacheAfterFormSave(client.cache, visitId, submission);
		} catch (error) {
			// The visit is refetched when it is opened.
			recordError(error);
		}
		const { displaced } = partAnswers(request.variables.values, submission.form);
		if (Object.keys(displaced).length > 0) void displace(arrived, displaced);
		else {
			drop(id);
			forgetOlder(arrived);
			void saveQueuedSubmission({ ...arrived, status: "completed" }).then(() => forget(arrived));
		}
		const screen = screens.get(id);
		if (screen) return screen.resolve({ submission });
		const isLast = list.get().every(({ status }) => ["failed", "displaced"].includes(status));
		list.arrivals.next({ visitId, isLast });
	}

	/** The service has saved the other answers and their photos. Those without a place are kept. */
	async function displace(
		{ id, request }: QueuedSubmission,
		values: FormValues,
		error?: readonly string[],
	): Promise<void> {
		const variables = { ...request.variables, values };
		const left = photosOf(values).map(({ uuid }) => uuid);
		await change(id, {
			request: { ...request, variables },
			status: "displaced",
			attempt: undefined,
			error,
		});
		for (const { uuid } of photosOf(request.variables.values))
			if (!left.includes(uuid)) uploads.send({ type: "REMOVE_FILE", uploadId: uuid });
	}

	/** Keeps answers whose question was removed, without sending anything. Resolves when they are stored. */
	async function keepDisplaced(request: SubmissionRequest): Promise<void> {
		const displaced = { ...begin(request), status: "displaced" as const };
		list.set([...list.get(), displaced]);
		keepPhotos(request);
		await save(displaced);
	}

	/** Marks a save as failed and keeps it, with the service's reasons. */
	function fail(id: string, error: readonly string[]): void {
		const failed = find(id);
		if (!failed) return;
		const { formId } = failed.request;
		recordErrorLog("Submission failed", { submissionId: id, formId, error });
		if (joinNewer(failed)) return;
		recordJobFormSubmissionFailed(sendingOf(failed));
		void change(id, { status: "failed", error });
		screens.get(id)?.reject(toFormError(error));
	}

	/** The phone may be online without reaching the service. The form then waits and doesn't fail. */
	function postpone(id: string): void {
		const waiting = find(id);
		if (!waiting || joinNewer(waiting)) return;
		postponed.add(id);
		void change(id, { status: "ready_for_submission" });
		goingOn ??= setTimeout(goOn, LONG_PAUSE);
	}

	function goOn(): void {
		clearTimeout(goingOn);
		goingOn = undefined;
		postponed.clear();
		void sendAll();
	}

	/** Merges a save into a newer one of the same form, if any. Separately, the older answers would arrive last. */
	function joinNewer({ id, request, attempt }: QueuedSubmission): boolean {
		const newer = savesOf(request).find((one) => one.id !== id);
		if (!newer) return false;
		const variables = merge([request.variables, newer.request.variables]);
		drop(id);
		older.set(newer.id, [...(older.get(newer.id) ?? []), ...withOlder(id)]);
		void change(newer.id, { request: { ...newer.request, variables }, attempt });
		screens.get(id)?.resolve({ waitsFor: "answer" });
		return true;
	}

	/** Discards a save with its photos. */
	function cancelSubmission(id: string): void {
		const cancelled = find(id);
		if (!cancelled) return;
		drop(id);
		void forget(cancelled);
	}

	/** The saves of the same form that the service doesn't have yet. */
	const savesOf = ({ formId, variables }: SubmissionRequest) =>
		list
			.get()
			.filter(
				({ status, request }) =>
					status !== "displaced" &&
					request.formId === formId &&
					request.variables.visitId === variables.visitId,
			);

	function begin(request: SubmissionRequest): QueuedSubmission {
		if (!owner) throw new Error("Nobody is signed in");
		const now = new Date();
		return {
			id: `${request.submissionId}-${now.getTime()}-${random()}`,
			request,
			status: "ready_for_submission",
			createdAt: now.toISOString(),
			updatedAt: now.toISOString(),
			owner,
		};
	}

	const keepPhotos = ({ variables }: SubmissionRequest) => {
		for (const { uuid } of photosOf(variables.values))
			uploads.send({ type: "KEEP_FILE", uploadId: uuid });
	};

	/** Resolves as soon as the screen may continue. Rejects if the service refuses the form before that. */
	async function submitWithQueue(
		wanted: SubmissionRequest,
		patience = PATIENCE,
	): Promise<SubmissionOutcome> {
		const begun = begin(wanted);
		const ofForm = savesOf(wanted);
		// The form already contained these earlier answers, so the new save replaces them.
		const replaced = ofForm.filter(({ status }) => status !== "submitting");
		const before = replaced.map((one) => one.request.variables);
		const merged = merge([...before, wanted.variables]);
		const earlier = ofForm.flatMap(({ request, attempt }) => [
			request.variables.values,
			attempt?.values ?? {},
		]);
		const values = withRemovals(merged.values, earlier, uploads);
		const request = { ...wanted, variables: { ...merged, values } };
		const attempt = replaced.findLast(({ attempt }) => attempt)?.attempt;
		const submission: QueuedSubmission = { ...begun, request, attempt };
		const { id } = submission;
		const needed = photosOf(values).map(({ uuid }) => uuid);
		const isHeld = (uuid: string) => findFile(uploads, uuid) !== undefined;
		const heldBefore = needed.filter(isHeld);
		for (const one of replaced) held.add(one.id);
		await whenCopied(uploads, needed);
		const isSaved = await saveQueuedSubmission(submission);
		for (const one of replaced) held.delete(one.id);

		older.set(
			id,
			replaced.flatMap((one) => withOlder(one.id)),
		);
		if (isSaved) {
			cancelWrite(draftKeyOf(submission));
			forgetOlder(submission);
		} else unsaved.add(id);
		list.set([
			...list.get().filter((one) => !replaced.some((old) => old.id === one.id)),
			submission,
		]);
		keepPhotos(request);
		// An earlier save has arrived with these photos while this one was being stored.
		for (const uploadId of heldBefore)
			if (!isHeld(uploadId)) followUpload({ type: "REMOVE_FILE", uploadId });
		for (const { uuid } of before.flatMap(({ values }) => photosOf(values)))
			if (!needed.includes(uuid)) uploads.send({ type: "REMOVE_FILE", uploadId: uuid });

		return new Promise((resolve, reject) => {
			const end =
				<Value>(settle: (value: Value) => void) =>
				(value: Value) => {
					clearTimeout(timer);
					screens.delete(id);
					settle(value);
				};
			const leave = end(resolve);
			const wait = (waitsFor: "network" | "uploads" | "answer") =>
				leave({ waitsFor, ...(find(id)?.isOnlyInMemory && { isOnlyInMemory: true }) });
			const timer = setTimeout(() => wait("answer"), patience);
			screens.set(id, { resolve: leave, reject: end(reject) });
			review();
			if (!isDeviceOnline()) wait("network");
			else if (find(id)?.status === "pending_uploads") wait("uploads");
		});
	}

	/** The author has chosen between two answers, and so has seen the colleague's. */
	function chooseAnswer(id: string, { name, theirs }: ChangedAnswer, answer?: unknown): void {
		const asking = find(id);
		if (!asking) return;
		const { values, shown, ...form } = asking.request.variables;
		const { [name]: _, ...others } = values;
		const variables = {
			...form,
			values: answer === undefined ? others : { ...others, [name]: answer },
			shown: { ...shown, [name]: theirs },
		};
		const changed = asking.changed?.filter((one) => one.name !== name);
		const isDecided = !changed?.length;
		if (isDecided && Object.keys(variables.values).length === 0) return cancelSubmission(id);
		void change(id, {
			request: { ...asking.request, variables },
			changed,
			attempt: isDecided ? undefined : asking.attempt,
		});
		review();
	}

	function retryFailedSubmissions(): void {
		for (const { id, request, retryCount = 0 } of list.get().filter(hasFailed)) {
			for (const { uuid, status } of uploadsOf(request.variables.values, uploads))
				if (status === StatusCode.Failed) uploads.send({ type: "RETRY_UPLOAD", uploadId: uuid });
			void change(id, { error: undefined, retryCount: retryCount + 1 });
			recordInteraction(JOB_FORM_SUBMISSION_RETRIED, {
				form_id: request.formId,
				retry_count: retryCount + 1,
			});
		}
		review();
	}

	function followUpload(event: UploadEvent): void {
		switch (event.type) {
			case "REMOVE_FILE":
				for (const { id, request } of list.get()) {
					const { values } = request.variables;
					if (!photosOf(values).some(({ uuid }) => uuid === event.uploadId)) continue;
					const variables = { ...request.variables, values: withoutPhoto(values, event.uploadId) };
					void change(id, { request: { ...request, variables } });
				}
				return review();
			case "FILES_RESTORED":
			case "RETRY_UPLOAD":
			case "WORKER_UPLOAD_SUCCEEDED":
			case "WORKER_UPLOAD_FAILED":
				return review();
		}
	}

	/** Replaces the list with the saves of the user who has signed in. Those of the previous user stay stored. */
	async function followSignIn(now: Owner | undefined): Promise<void> {
		if (isSameOwner(now, owner)) return;
		owner = now;
		screens.clear();
		list.set([]);
		if (!now) return;
		const stored = await loadQueuedSubmissions(now);
		if (!isSameOwner(now, owner)) return;
		const known = new Set(list.get().map(({ id }) => id));
		const hasArrived = ({ status }: QueuedSubmission) => status === "completed";
		const restored = stored.filter((one) => !hasArrived(one) && !known.has(one.id));
		restored.forEach(forgetSpentDraft);
		list.set([...restored, ...list.get()]);
		for (const one of stored.filter(hasArrived)) void forget(one);
		review();
	}

	const subscriptions = [
		uploads.subscribe(followUpload),
		online.pipe(skip(1)).subscribe((isOnline) => {
			if (isOnline) goOn();
		}),
	];
	return {
		followSignIn,
		submitWithQueue,
		keepDisplaced,
		cancelSubmission,
		chooseAnswer,
		retryFailedSubmissions,
		stop(): void {
			clearTimeout(goingOn);
			owner = undefined;
			for (const subscription of subscriptions) subscription.unsubscribe();
		},
	};
}

/** Merges saves of one form, given oldest first: the newest answers, and what the form showed at first. */
const merge = (saves: readonly SubmissionRequest["variables"][]) => ({
	...(saves.at(-1) as SubmissionRequest["variables"]),
	values: Object.assign({}, ...saves.map(({ values }) => values)),
	shown: Object.assign({}, ...saves.toReversed().map(({ shown }) => shown)),
	labels: Object.assign({}, ...saves.map(({ labels }) => labels)),
});

const sendingOf = ({ request, createdAt }: QueuedSubmission) => ({
	formId: request.formId,
	fromQueue: true,
	createdAt,
});

const hasFailed = ({ status }: QueuedSubmission) => status === "failed";
