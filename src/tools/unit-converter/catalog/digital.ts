/** Amounts of data. Kilo, mega and giga are powers of 1000; kibi, mebi and gibi powers of 1024 (IEC 80000-13). */
import {linearUnit, type UnitCategory} from './unit.ts';

export const digitalCategories = [
  {
    id: 'data-size',
    label: '数据容量',
    description: '十进制和二进制的数据容量单位',
    category: 'digital',
    keywords: ['字节', 'KB', 'MB', 'GB', 'TB', 'KiB', 'GiB'],
    units: [
      linearUnit('bit', '比特', 'bit', 1),
      linearUnit('byte', '字节', 'B', 8),
      linearUnit('kilobit', '千比特', 'kbit', 1000),
      linearUnit('kilobyte', '千字节', 'KB', 8000),
      linearUnit('megabit', '兆比特', 'Mbit', 1e6),
      linearUnit('megabyte', '兆字节', 'MB', 8e6),
      linearUnit('gigabit', '吉比特', 'Gbit', 1e9),
      linearUnit('gigabyte', '吉字节', 'GB', 8e9),
      linearUnit('terabyte', '太字节', 'TB', 8e12),
      linearUnit('petabyte', '拍字节', 'PB', 8e15),
      linearUnit('kibibyte', '二进制千字节', 'KiB', 8 * 2 ** 10),
      linearUnit('mebibyte', '二进制兆字节', 'MiB', 8 * 2 ** 20),
      linearUnit('gibibyte', '二进制吉字节', 'GiB', 8 * 2 ** 30),
      linearUnit('tebibyte', '二进制太字节', 'TiB', 8 * 2 ** 40),
      linearUnit('pebibyte', '二进制拍字节', 'PiB', 8 * 2 ** 50),
    ],
  },
  {
    id: 'data-rate',
    label: '网络速率',
    description: 'bit/s、Byte/s 和常见网络传输速率',
    category: 'digital',
    keywords: ['网速', '带宽', 'Mbps', 'MB/s', 'Gbps', '下载速度'],
    units: [
      linearUnit('bit-second', '比特/秒', 'bit/s', 1),
      linearUnit('byte-second', '字节/秒', 'B/s', 8),
      linearUnit('kilobit-second', '千比特/秒', 'Kbps', 1000),
      linearUnit('kilobyte-second', '千字节/秒', 'KB/s', 8000),
      linearUnit('megabit-second', '兆比特/秒', 'Mbps', 1e6),
      linearUnit('megabyte-second', '兆字节/秒', 'MB/s', 8e6),
      linearUnit('gigabit-second', '吉比特/秒', 'Gbps', 1e9),
      linearUnit('gigabyte-second', '吉字节/秒', 'GB/s', 8e9),
      linearUnit('tebibyte-second', '二进制太字节/秒', 'TiB/s', 8 * 2 ** 40),
    ],
  },
] as const satisfies readonly UnitCategory[];
