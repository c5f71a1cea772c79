import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';
import { useFinger } from '../charts/useFinger';
import type { ChartViewOption, DrawnChart } from './drawChart';
import { type SvgNode, SvgTrees } from './SvgTree';

export type { ChartViewOption };

interface ChartViewProps {
  /** Another record draws another chart. Without one the place stays empty. */
  option?: ChartViewOption;
  height: number;
  /** As wide as its place, if not given. */
  width?: number;
  /** Told once of each touch. */
  onTouch?: () => void;
}

/** Draws an option record of the echarts library. Its tooltip follows the finger. */
export function ChartView({ option, height, width: givenWidth, onTouch }: ChartViewProps) {
  const [placeWidth, setPlaceWidth] = useState(0);
  const width = givenWidth ?? placeWidth;
  const chart = useRef<DrawnChart>(undefined);
  const [drawing, setDrawing] = useState<SvgNode[]>();

  useEffect(() => {
    if (!option || width <= 0) return;
    let isOver = false;
    // The library is large: the first page with a chart shows before it loads.
    import('./drawChart')
      .then(({ drawChart }) => {
        if (isOver) return;
        chart.current = drawChart(option, width, height);
        setDrawing(chart.current.drawing());
      })
      .catch(console.error);
    return () => {
      isOver = true;
      chart.current?.dispose();
      chart.current = undefined;
    };
  }, [option, width, height]);

  const finger = useFinger((x, y) => {
    chart.current?.pointAt(x, y);
    if (chart.current) setDrawing(chart.current.drawing());
  }, onTouch);

  return (
    <View
      {...finger.outer}
      style={{ width: givenWidth, height }}
      onLayout={({ nativeEvent }) => setPlaceWidth(nativeEvent.layout.width)}
    >
      {option && drawing && (
        <Svg width={width} height={height}>
          <SvgTrees nodes={drawing} />
        </Svg>
      )}
      <View {...finger.inner} style={StyleSheet.absoluteFill} />
    </View>
  );
}
