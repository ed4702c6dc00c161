import { useApolloClient } from "@apollo/client/react";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useRef,
	useState,
	useSyncExternalStore,
} from "react";
import { useHadSession } from "@/providers/Session";
import { StatusCode } from "@/tessaline";
import { isDeviceOnline } from "@/utils/network";
import { originMatchesForm } from "./formOrigin";
import type { runUploads } from "./runUploads";
import type { FileUpload, FormOrigin } from "./types";
import {
	createFileUploadManager,
	type FileUploadManager,
	findFile,
	isUploadOnlyInMemory,
} from "./uploadManager";

type RunningUploads = ReturnType<typeof runUploads>;

interface FileUploads {
	manager: FileUploadManager;
	clearUploads: () => Promise<void>;
}

/** The uploads of one question. Files that an earlier save needs are only included if `neededIds` lists them. */
function getUploadsOfField(
	manager: FileUploadManager,
	{ formId, fieldId }: Pick<FormOrigin, "formId" | "fieldId">,
	neededIds: readonly string[],
): FileUpload[] {
	const { managedFiles } = manager.getSnapshot().context;
	const isOfField = (origin: FormOrigin | undefined) =>
		origin?.formId === formId && origin.fieldId === fieldId;
	return managedFiles
		.filter(({ origin }) => isOfField(origin))
		.filter(({ isNeeded, fileUpload }) => !isNeeded || neededIds.includes(fileUpload.uuid))
		.map(({ fileUpload }) => fileUpload);
}

function getUploadsOfForm(manager: FileUploadManager, form: Partial<FormOrigin>): FileUpload[] {
	const { managedFiles } = manager.getSnapshot().context;
	return managedFiles
		.filter(({ origin }) => originMatchesForm(origin, form))
		.map(({ fileUpload }) => fileUpload);
}

/** Changes when an upload is added, removed or finished, but not for progress. */
const describeStages = (uploads: readonly FileUpload[]): string =>
	uploads.map(({ uuid, status }) => `${uuid} ${Math.max(status, StatusCode.InProgress)}`).join();

export function createFileUploadContext() {
	const Context = createContext<FileUploads | undefined>(undefined);
	Context.displayName = "FileUploadContext";

	/** Provides the files that forms upload. The uploads work across screens and restarts. */
	function FileUploadProvider({ children }: PropsWithChildren) {
		const client = useApolloClient();
		const [manager] = useState(createFileUploadManager);
		const runningUploads = useRef<Promise<RunningUploads>>(undefined);
		const hadSession = useHadSession();
		useEffect(() => {
			if (!hadSession) return;
			// Loaded after the first frame, which doesn't need it.
			const uploads = import("./runUploads").then(({ runUploads }) => runUploads(manager, client));
			runningUploads.current = uploads;
			return () => void uploads.then(({ stop }) => stop());
		}, [hadSession, manager, client]);
		const value = useMemo<FileUploads>(
			() => ({
				manager,
				async clearUploads() {
					const uploads = await runningUploads.current;
					await uploads?.clear();
				},
			}),
			[manager],
		);
		return <Context value={value}>{children}</Context>;
	}

	function useFileUploadManagerRef(): FileUploadManager {
		const uploads = useContext(Context);
		if (!uploads) throw new Error("The queue of uploads must be used within FileUploadProvider");
		return uploads.manager;
	}

	/** Re-renders the caller when the result of `getValue` changes. */
	function useManagerValue<Value>(getValue: (manager: FileUploadManager) => Value): Value {
		const manager = useFileUploadManagerRef();
		const subscribe = useCallback(
			(onChange: () => void) => manager.subscribe(onChange).unsubscribe,
			[manager],
		);
		const getCurrentValue = () => getValue(manager);
		return useSyncExternalStore(subscribe, getCurrentValue, getCurrentValue);
	}

	/** An upload's current state. Undefined if the queue doesn't have it. */
	const useFileUpload = (uploadId: string): FileUpload | undefined =>
		useManagerValue((manager) => findFile(manager, uploadId)?.fileUpload);

	/**
	 * The uploads of one question of a form, oldest first. Re-renders the caller when an upload is added, removed or
	 * finished, but not for progress. Files that an earlier save needs are only included if `neededIds` lists them.
	 */
	function useFileUploadsOfField(
		{ formId, fieldId }: Pick<FormOrigin, "formId" | "fieldId">,
		neededIds: readonly string[],
	) {
		const manager = useFileUploadManagerRef();
		const getUploads = () => getUploadsOfField(manager, { formId, fieldId }, neededIds);
		const stages = useManagerValue(() => describeStages(getUploads()));
		const isRestored = useManagerValue(() => manager.getSnapshot().context.isRestored);
		// biome-ignore lint/correctness/useExhaustiveDependencies: `stages` changes when an upload has ended
		const uploads = useMemo(getUploads, [stages, formId, fieldId]);
		const isOnlyInMemory = useManagerValue(() =>
			getUploads().some(({ uuid }) => isUploadOnlyInMemory(manager, uuid)),
		);
		/** The phone is connected, but gets nothing through. */
		const isConnectionFailing = useManagerValue(() => {
			const isWaitingAfterFailure = ({ status, errorMessage }: FileUpload) =>
				status === StatusCode.Pending && Boolean(errorMessage);
			return isDeviceOnline() && getUploads().some(isWaitingAfterFailure);
		});
		return { uploads, isRestored, isOnlyInMemory, isConnectionFailing };
	}

	/** All uploads of one form together. */
	function useFileUploadFormBanner(form: Partial<FormOrigin>) {
		const manager = useFileUploadManagerRef();
		const countUploads = (status: StatusCode) =>
			getUploadsOfForm(manager, form).filter((upload) => upload.status === status).length;
		const sendForFailedUploads = (type: "RETRY_UPLOAD" | "REMOVE_FILE") => {
			const uploads = getUploadsOfForm(manager, form);
			const failedUploads = uploads.filter(({ status }) => status === StatusCode.Failed);
			for (const { uuid } of failedUploads) manager.send({ type, uploadId: uuid });
		};
		const totalUploadCount = useManagerValue(() => getUploadsOfForm(manager, form).length);
		const failedUploadCount = useManagerValue(() => countUploads(StatusCode.Failed));
		const completedUploadCount = useManagerValue(() => countUploads(StatusCode.Completed));
		return {
			totalUploadCount,
			failedUploadCount,
			completedUploadCount,
			retryUploads: () => sendForFailedUploads("RETRY_UPLOAD"),
			removeUploads: () => sendForFailedUploads("REMOVE_FILE"),
		};
	}

	/** Without a provider, this does nothing. */
	const useClearFileUploads = () => ({
		clearUploads: useContext(Context)?.clearUploads ?? clearNothing,
	});

	return {
		FileUploadProvider,
		useFileUploadManagerRef,
		useFileUpload,
		useFileUploadsOfField,
		useFileUploadFormBanner,
		useClearFileUploads,
	};
}

const clearNothing = async () => undefined;

export const {
	FileUploadProvider,
	useFileUploadManagerRef,
	useFileUpload,
	useFileUploadsOfField,
	useFileUploadFormBanner,
	useClearFileUploads,
} = createFileUploadContext();
