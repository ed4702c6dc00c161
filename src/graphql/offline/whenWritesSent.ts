import { filter, firstValueFrom, startWith } from "rxjs";
import { isWriteWaiting, storedWritesChanged } from "./storedWrites";

/** Settles once the service has every write of that line, however long that takes. */
export async function whenWritesSent(serializationKey: string): Promise<void> {
	const changes = storedWritesChanged.pipe(startWith(undefined));
	await firstValueFrom(changes.pipe(filter(() => !isWriteWaiting(serializationKey))));
}
