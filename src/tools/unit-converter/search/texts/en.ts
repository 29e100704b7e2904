/**
 * The words by which people ask the app's search for a conversion or a calculator. Only the build reads them.
 * The search's own text takes in their letters, so that these need no capitals, and plurals only where another word comes.
 */
import type {UnitId} from '../../catalog/catalog.ts';

export type Texts = {
  /** How people ask for a conversion. */
  pairPhrases: readonly string[];
  /** What people call a unit there, whatever its label says. */
  everydayNames: Partial<Record<UnitId, readonly string[]>>;
  /** What people have at hand or want to know when they need a calculator or a category of units, by its id. */
  everydayWords: Readonly<Record<string, string>>;
};

export default {
  pairPhrases: ['{from} to {to}', '{from} in {to}'],
  everydayNames: {
    millimeter: ['millimetre', 'millimetres', 'millimeter', 'millimeters'],
    centimeter: ['centimetre', 'centimeter', 'centimeters', 'centimetres'],
    meter: ['metre', 'meter', 'meters', 'metres'],
    kilometer: ['kilometre', 'kilometer', 'kilometers', 'kilometres'],
    inch: ['inch', 'inches'],
    foot: ['foot', 'feet'],
    yard: ['yard', 'yards'],
    mile: ['mile', 'miles'],
    'square-meter': ['square metres', 'sq m', 'sqm', 'square meters'],
    'square-foot': ['sqft', 'square feet', 'sq ft'],
    hectare: ['hectares'],
    acre: ['acres'],
    milliliter: ['milliliter', 'millilitre', 'milliliters'],
    liter: ['litre', 'liter', 'liters', 'litres'],
    'cup-us': ['cup', 'cups'],
    'gallon-us': ['gallon', 'gallons'],
    gram: ['gram', 'grams'],
    kilogram: ['kilogram', 'kilo', 'kilos', 'kilograms'],
    'metric-ton': ['ton', 'tonne', 'tonnes', 'tons'],
    ounce: ['ounce', 'ounces'],
    pound: ['pound', 'pounds'],
    celsius: ['celsius'],
    fahrenheit: ['fahrenheit'],
    second: ['second', 'seconds'],
    minute: ['minute', 'minutes'],
    hour: ['hour', 'hours'],
    day: ['day', 'days'],
    knot: ['knot', 'knots'],
    'horsepower-metric': ['horsepower'],
    kilocalorie: ['calories'],
  },
  everydayWords: {
    length: 'distance height tall wide my tape ruler',
    mass: 'weight heavy weigh scales',
    'electricity-cost':
      'power bill consumption heater fridge tv washing machine energy electric price month oven dryer computer lamp heating running radiator fan light bulb',
    'battery-energy': 'power bank phone capacity powerbank laptop mah',
    'battery-runtime': 'how long last power bank life laptop phone charge',
    'download-time': 'internet speed mbps wifi connection game film',
    'fuel-trip-cost': 'petrol gas money gasoline diesel car road driving travel costs holiday fuel per km commute work',
    'running-pace': 'marathon jogging 5k 10k per km run time jog',
    'room-area': 'square footage meters house floor size flat apartment area of a rectangle sqm sqft',
    'paint-amount': 'ceiling decorating painting room house walls bucket',
    'compound-interest': 'savings investment growth invest money bank deposit fund retirement returns rates pension',
    'loan-payment':
      'mortgage car house credit monthly repayment instalment borrow money debt pay off rate finance flat apartment student loans credits cards home',
    'ohms-law': 'volts amps watts',
    'image-print-size': 'photo resolution poster printing pictures inches',
    'screen-ppi': 'monitor tv phone inches',
    'rainwater-volume': 'rain barrel roof garden',
    'volumetric-weight': 'package box postage parcel cost dhl',
    'percent-change': 'percent % growth raise drop more less',
    'recipe-scaling': 'cooking portions people recipes servings cake bigger half',
    'tile-count': 'bathroom kitchen floor tiling tiles shower',
    'discount-price': 'sale % percent off coupon reduced price deal black friday reduction save',
    'bill-split': 'restaurant dinner gratuity friends rent roommates meal waiter tipping people group expenses',
    'date-difference':
      'age birthday how old until countdown weeks calendar am i since christmas due date pregnancy anniversary born year month deadline weekend holiday long ago',
    'slope-angle': 'ramp stairs roof pitch incline',
    'cylinder-volume': 'barrel pool litres round bucket pipe',
    'irrigation-time': 'garden lawn sprinkler watering water plants',
    'lighting-lux': 'lamp bulb brightness room light',
    'solar-energy': 'panel roof solar power output',
    'cable-voltage-drop': 'wire gauge thickness',
    'water-heating': 'boiler kettle hot shower heater heat water',
    'water-tank-time': 'pool bath filling',
    'air-conditioner-sizing': 'ac btu aircon air con conditioning cooler room',
    'flooring-baseboard': 'laminate parquet carpet skirting',
    'concrete-volume': 'cement foundation patio post holes driveway',
    'brick-count': 'building',
    'unit-price-comparison':
      'cheaper better deal supermarket shopping prices cheapest best per kg pack grocery offer value',
    'margin-markup': 'business profit price cost sell ebay',
    'sales-tax': 'vat gst net gross sale price taxes add remove including excluding duty',
    'savings-goal': 'save money how long to',
    'timecard-pay':
      'salary wage income paycheck worked timesheet earn earnings pay job shift per hour weekly monthly calculator wages',
    bmi: 'overweight ideal obesity am i fat underweight healthy',
    'bmr-tdee': 'calorie diet lose weight metabolism burn per day counter kcal eat food gain muscle intake',
    'heart-rate-zones': 'pulse cardio workout fat burning heartbeat running training',
    'steps-distance': 'step counter km miles walked walk steps per day',
    'dough-hydration': 'bread pizza baking sourdough dough water',
    'ingredient-density':
      'cups to grams flour sugar butter rice cooking baking teaspoon tablespoon spoon ounces ml milk oil honey salt measure',
    'travel-time': 'driving car arrival eta how long drive km road far distance arrive',
    'ev-charging': 'electric car charger vehicle charge charging station',
    'ev-range': 'electric car how far',
    'tire-size': 'tyre wheel car bike',
    'half-life': 'radioactive medicine caffeine alcohol drug',
    'household-gas-cost': 'heating heater gas bill meter energy',
    'sleep-duration': 'bedtime wake up how many hours slept alarm night bed',
    area: 'land house garden plot',
    temperature: 'oven fever thermometer weather heat',
    volume: 'cooking recipe kitchen spoon liquid',
    speed: 'fast wind',
    pressure: 'tire tyre',
    'data-size': 'storage disk memory',
    power: 'engine car',
    'fuel-consumption': 'mileage car petrol gas',
    'household-water-cost': 'shower meter',
    'parking-fee': 'car park ticket',
    'wallpaper-rolls': 'wall paper decorating',
    'frequency-wavelength': 'radio wave',
    'video-file-size': 'movie',
    'free-fall': 'drop height',
  },
} satisfies Texts;
