/** The calculators in the order in which the screen lists them. A new one needs a line here, and its texts in `l10n`. */
import * as batteries from './scenarios/batteries.ts';
import * as bills from './scenarios/bills.ts';
import * as body from './scenarios/body.ts';
import * as building from './scenarios/building.ts';
import * as chemistry from './scenarios/chemistry.ts';
import * as circuits from './scenarios/circuits.ts';
import * as cooling from './scenarios/cooling.ts';
import * as dataCenterEfficiency from './scenarios/data-center-efficiency.ts';
import * as dataCenterPlanning from './scenarios/data-center-planning.ts';
import * as differences from './scenarios/differences.ts';
import * as farming from './scenarios/farming.ts';
import * as fitness from './scenarios/fitness.ts';
import * as householdEnergy from './scenarios/household-energy.ts';
import * as interest from './scenarios/interest.ts';
import * as kitchen from './scenarios/kitchen.ts';
import * as mainsPower from './scenarios/mains-power.ts';
import * as media from './scenarios/media.ts';
import * as networks from './scenarios/networks.ts';
import * as physics from './scenarios/physics.ts';
import * as pumping from './scenarios/pumping.ts';
import * as renovation from './scenarios/renovation.ts';
import * as shopping from './scenarios/shopping.ts';
import * as storage from './scenarios/storage.ts';
import * as travel from './scenarios/travel.ts';

/**
 * Spread in at the end of `calculatorScenarios`, so these are listed after `solarEnergy`, in the
 * order given here and not by module. This array isn't exported: a scenario added here is found
 * through the combined list alone. `getScenarioDefinition` takes the first match from the front,
 * so an id used twice would hide the later scenario. Leave both arrays without a type annotation:
 * `defineScenario` keeps the literal ids in the types, and annotating them as
 * `CalculatorScenario[]` would widen those ids to plain strings.
 */
const extendedCalculatorScenarios = [
  mainsPower.transformerCurrent,
  mainsPower.cableVoltageDrop,
  batteries.upsBatterySizing,
  cooling.dataCenterHeatLoad,
  householdEnergy.waterHeating,
  chemistry.idealGasMoles,
  householdEnergy.multiApplianceEnergy,
  pumping.waterTankTime,
  cooling.airConditionerSizing,
  renovation.flooringBaseboard,
  renovation.wallpaperRolls,
  building.concreteVolume,
  building.brickCount,
  shopping.unitPriceComparison,
  shopping.marginMarkup,
  shopping.salesTax,
  interest.savingsGoal,
  interest.interestEffectiveRate,
  bills.timecardPay,
  body.bmi,
  body.bmrTdee,
  body.bodySurfaceArea,
  fitness.heartRateZones,
  fitness.stepsDistance,
  kitchen.bakersPercentage,
  kitchen.doughHydration,
  kitchen.ingredientDensity,
  travel.travelTime,
  travel.evCharging,
  travel.evRange,
  travel.tireSize,
  chemistry.molarity,
  chemistry.ppmPpb,
  physics.mechanicalEnergy,
  physics.freeFall,
  physics.halfLife,
  storage.storageRedundancy,
  networks.networkOversubscription,
  circuits.ledSeriesResistor,
  circuits.capacitorEnergy,
  circuits.rcTimeConstant,
  networks.poePowerBudget,
  bills.householdWaterCost,
  bills.householdGasCost,
  bills.parkingFee,
  fitness.sleepDuration,
];

/** The first is the one that opens when no other is named. */
export const calculatorScenarios = [
  householdEnergy.electricityCost,
  householdEnergy.electricityRuntime,
  batteries.batteryEnergy,
  batteries.batteryRuntime,
  networks.downloadTime,
  travel.fuelTripCost,
  fitness.runningPace,
  renovation.roomArea,
  renovation.paintAmount,
  interest.compoundInterest,
  interest.loanPayment,
  mainsPower.singlePhasePower,
  mainsPower.threePhasePower,
  mainsPower.kvaPowerFactor,
  circuits.ohmsLaw,
  circuits.parallelResistance,
  pumping.motorTorque,
  pumping.pipeFlow,
  pumping.pumpPower,
  cooling.airChanges,
  cooling.coolingInputPower,
  cooling.chilledWaterFlow,
  cooling.coolingAirflow,
  dataCenterEfficiency.dataCenterPue,
  dataCenterEfficiency.pueFromLoads,
  dataCenterPlanning.rackCapacity,
  dataCenterPlanning.redundancyModules,
  dataCenterPlanning.slaDowntime,
  storage.raidCapacity,
  networks.frequencyWavelength,
  networks.rfLinkBudget,
  media.imagePrintSize,
  media.screenPpi,
  media.videoFileSize,
  physics.heatEnergy,
  chemistry.solutionDilution,
  farming.rainwaterVolume,
  shopping.volumetricWeight,
  differences.percentChange,
  kitchen.recipeScaling,
  renovation.tileCount,
  shopping.discountPrice,
  bills.billSplit,
  differences.dateDifference,
  media.cssPxRem,
  media.audioFileSize,
  building.lightingLux,
  building.slopeAngle,
  pumping.cylinderVolume,
  farming.irrigationTime,
  dataCenterEfficiency.dataCenterWue,
  dataCenterEfficiency.dataCenterCue,
  storage.backupCapacity,
  batteries.solarEnergy,
  ...extendedCalculatorScenarios,
];
