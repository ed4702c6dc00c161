/** The tabs of the work objects' screens. A screen's `screen` parameter selects the first one. */

export enum ClientViewTabScreenName {
	ClientTab = "ClientTab",
	WorkTab = "WorkTab",
	NotesTab = "NotesTab",
	FilesTab = "FilesTab",
}

export enum JobViewTabScreenName {
	JobTab = "JobTab",
	NotesTab = "NotesTab",
}

export enum VisitViewTabScreenName {
	VisitTab = "VisitTab",
	DetailsTab = "DetailsTab",
	NotesTab = "NotesTab",
	FilesTab = "FilesTab",
}

export enum QuoteViewTabScreenName {
	QuoteTab = "QuoteTab",
	NotesTab = "NotesTab",
}

export enum InvoiceViewTabScreenName {
	InvoiceTab = "InvoiceTab",
	NotesTab = "NotesTab",
}

export enum RequestViewTabScreenName {
	RequestTab = "RequestTab",
	NotesTab = "NotesTab",
}
