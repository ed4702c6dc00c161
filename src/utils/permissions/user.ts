export interface PermissionEntry {
	id: string;
	/** The right's subject in lower camel case, such as "timeSheetEntries". */
	name: string;
	create: boolean;
	delete: boolean;
	full: boolean;
	limitedRead: boolean;
	list: boolean;
	manage: boolean;
	read: boolean;
	write: boolean;
}

/** The signed-in user, as cached on the phone. */
export interface User {
	name: string;
	firstName: string;
	permissions: PermissionEntry[];
	admin: boolean;
	accountOwner: boolean;
	accountId?: string;
	id?: string;
	email?: string;
	emailConfirmation?: { isConfirmed: boolean; emailConfirmationSentAt?: string };
	uuid?: string;
	createdAt?: string;
}

/** Used while no user is signed in. */
export const defaultUser: User = {
	name: "",
	firstName: "",
	uuid: "",
	permissions: [],
	admin: false,
	accountOwner: false,
};
