import { useApolloClient } from "@apollo/client/react";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useState,
	useSyncExternalStore,
} from "react";
import { useHadSession } from "@/providers/Session";
import { StatusCode } from "@/tessaline";
import { isDeviceOnline } from "@/utils/network";
import { originMatchesForm } from "./formOrigin";
import type { FileUpload, FormOrigin } from "./types";
import {
	createFileUploadManager,
	type FileUploadManager,
	findFile,
	isUploadOnlyInMemory,
} from "./uploadManager";

type ClearUploads = () => Promise<void>;

const nothingToClear: ClearUploads = async () => undefined;

interface FileUploads {
	manager: FileUploadManager;
	clearUploads: ClearUploads;
}

export function createFileUploadContext() {
	const Context = createContext<FileUploads | undefined>(undefined);
	Context.displayName = "FileUploadContext";
	const useFileUploads = (): FileUploads => {
		const uploads = useContext(Context);
		if (!uploads) throw new Error("The queue of uploads must be used within FileUploadProvider");
		return uploads;
	};

	/** Provides the files that forms upload. The uploads work across screens and restarts. */
	function FileUploadProvider({ children }: PropsWithChildren) {
		const client = useApolloClient();
		const [manager] = useState(createFileUploadManager);
		const [running] = useState<{ uploads?: Promise<{ clear: ClearUploads; stop: () => void }> }>(
			{},
		);
		const hadSession = useHadSession();
		useEffect(() => {
			if (!hadSession) return;
			// Loaded after the first frame, which doesn't need it.
			const uploads = import("./runUploads").then(({ runUploads }) => runUploads(manager, client));
			running.uploads = uploads;
			return () => void uploads.then(({ stop }) => stop());
		}, [hadSession, manager, client, running]);
		const value = useMemo<FileUploads>(
			() => ({
				manager,
				clearUploads: async () => (await running.uploads)?.clear(),
			}),
			[manager, running],
		);
		return <Context value={value}>{children}</Context>;
	}

	const useFileUploadManagerRef = (): FileUploadManager => useFileUploads().manager;

	/** Re-renders the caller when the result of `read` changes. */
	function useFromManager<T>(read: (manager: FileUploadManager) => T): T {
		const manager = useFileUploadManagerRef();
		const subscribe = useCallback(
			(onChange: () => void) => manager.subscribe(onChange).unsubscribe,
			[manager],
		);
		const readNow = () => read(manager);
		return useSyncExternalStore(subscribe, readNow, readNow);
	}

	/** An upload's current state. Undefined if the queue doesn't have it. */
	const useFileUpload = (uploadId: string): FileUpload | undefined =>
		useFromManager((manager) => findFile(manager, uploadId)?.fileUpload);

	/**
	 * The uploads of one question of a form, oldest first. Re-renders the caller when an upload is added, removed or
	 * finished, but not for progress. Files that an earlier save needs are only included if `named` lists them.
	 */
	function useFileUploadsOfField(
		{ formId, fieldId }: Pick<FormOrigin, "formId" | "fieldId">,
		named: readonly string[],
	) {
		const manager = useFileUploadManagerRef();
		const find = () =>
			manager
				.getSnapshot()
				.context.managedFiles.filter(
					({ origin, isNeeded, fileUpload }) =>
						origin?.formId === formId &&
						origin.fieldId === fieldId &&
						(!isNeeded || named.includes(fileUpload.uuid)),
				)
				.map(({ fileUpload }) => fileUpload);
		const ends = useFromManager(() =>
			find()
				.map(({ uuid, status }) => `${uuid} ${Math.max(status, StatusCode.InProgress)}`)
				.join(),
		);
		const isRestored = useFromManager(() => manager.getSnapshot().context.isRestored);
		// biome-ignore lint/correctness/useExhaustiveDependencies: `ends` changes when an upload has ended
		const uploads = useMemo(find, [ends, formId, fieldId]);
		const isOnlyInMemory = useFromManager(() =>
			find().some(({ uuid }) => isUploadOnlyInMemory(manager, uuid)),
		);
		/** A connected phone gets nothing through. */
		const hasNoLine = useFromManager(
			() =>
				isDeviceOnline() &&
				find().some(({ status, errorMessage }) => status === StatusCode.Pending && errorMessage),
		);
		return { uploads, isRestored, isOnlyInMemory, hasNoLine };
	}

	/** All uploads of one form together. */
	function useFileUploadFormBanner({ formId, updatedAt }: Partial<FormOrigin>) {
		const manager = useFileUploadManagerRef();
		const uploads = () =>
			manager
				.getSnapshot()
				.context.managedFiles.filter(({ origin }) =>
					originMatchesForm(origin, { formId, updatedAt }),
				)
				.map(({ fileUpload }) => fileUpload);
		const count = (status: StatusCode) => () =>
			uploads().filter((upload) => upload.status === status).length;
		const sendForEach = (type: "RETRY_UPLOAD" | "REMOVE_FILE", all: FileUpload[]) => {
			for (const { uuid } of all) manager.send({ type, uploadId: uuid });
		};
		const failed = () => uploads().filter(({ status }) => status === StatusCode.Failed);
		return {
			totalUploadCount: useFromManager(() => uploads().length),
			failedUploadCount: useFromManager(count(StatusCode.Failed)),
			completedUploadCount: useFromManager(count(StatusCode.Completed)),
			retryUploads: () => sendForEach("RETRY_UPLOAD", failed()),
			removeUploads: () => sendForEach("REMOVE_FILE", failed()),
		};
	}

	/** Without a provider, this does nothing. */
	const useClearFileUploads = () => ({
		clearUploads: useContext(Context)?.clearUploads ?? nothingToClear,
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

export const {
	FileUploadProvider,
	useFileUploadManagerRef,
	useFileUpload,
	useFileUploadsOfField,
	useFileUploadFormBanner,
	useClearFileUploads,
} = createFileUploadContext();
