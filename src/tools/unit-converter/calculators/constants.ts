/** Factors that several scenarios share. */

/** One US refrigeration ton is 12,000 BTU/h. */
export const KW_PER_REFRIGERATION_TON = 3.516853;

/** With the International Table BTU. */
export const BTUH_PER_KW = 3412.141633;

/** In kJ/(kg·K), at room temperature. */
export const WATER_SPECIFIC_HEAT = 4.186;

export const MM_PER_INCH = 25.4;
