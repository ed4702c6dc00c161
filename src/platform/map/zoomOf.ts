/** At zoom 0 the whole world is as wide as one tile. */
const TILE = 256;

/** The zoom at which this many degrees fit between the left and the right edge. */
export const zoomOf = (longitudeDelta: number, width: number): number =>
	Math.log2((width * 360) / (TILE * longitudeDelta));
